import { type Action, createAction } from '@reduxjs/toolkit';
import type { clActions } from '#/features/cv/state/clState';
import type { cvActions } from '#/features/cv/state/cvState';
import { dispatch } from '#/services/store/current';

type CV = typeof cvActions;
type CL = typeof clActions;

export const setCVData = sender<CV['setCVData']>('cvState/setCVData')('key', 'value');
export const setBlockChild = sender<CV['setCVBlockChild']>('cvState/setCVBlockChild')('block', 'index', 'value');
export const deleteBlockChild = sender<CV['deleteCVBlockChild']>('cvState/deleteCVBlockChild')('block', 'index');
export const setCVColor = sender<CV['setCVColor']>('cvState/setCVColor')('color');
export const setCVSpacing = sender<CV['setCVSpacing']>('cvState/setCVSpacing')('spacing');
export const setCVFont = sender<CV['setCVFont']>('cvState/setCVFont')('font');
export const setCVFontsize = sender<CV['setCVFontSize']>('cvState/setCVFontSize')('fontSize');
export const setCVLanguage = sender<CV['setCVLanguage']>('cvState/setCVLanguage')('language');

export const setCLData = sender<CL['setCLData']>('clState/setCLData')('key', 'value');
export const setCLColor = sender<CL['setCLColor']>('clState/setCLColor')('color');
export const setCLSpacing = sender<CL['setCLSpacing']>('clState/setCLSpacing')('spacing');
export const setCLFont = sender<CL['setCLFont']>('clState/setCLFont')('font');
export const setCLFontsize = sender<CL['setCLFontSize']>('clState/setCLFontSize')('fontSize');
export const setCLLanguage = sender<CL['setCLLanguage']>('clState/setCLLanguage')('lang');
export const setCLTemplateName = sender<CL['setCLTemplateName']>('clState/setCLTemplateName')('templateName');

type Creator = { type: string } & ((payload: never) => Action);
/** One argument for each name, of the type that the record has there. */
type Values<Payload, Names> = Payload extends unknown ? { [Index in keyof Names]: Payload[Names[Index] & keyof Payload] } : never;

/** Sends the arguments to the editor's slice as one record under the given names. */
function sender<Send extends Creator>(type: Send['type']) {
  const create = createAction<object>(type);
  return <Names extends (keyof Parameters<Send>[0])[]>(...names: Names) =>
    (...args: Values<Parameters<Send>[0], Names>) =>
      dispatch(create(Object.fromEntries(names.map((name, index) => [name, args[index]]))));
}
