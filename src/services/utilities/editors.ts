import { createAction } from '@reduxjs/toolkit';
import { dispatch } from '#/services/store/current';

/** Sends the arguments to the editor's slice as one record under the given names. */
const sender =
  <Args extends unknown[]>(type: string, ...names: { [Index in keyof Args]: string }) =>
  (...args: Args) =>
    dispatch(createAction<object>(type)(Object.fromEntries(names.map((name, index) => [name, args[index]]))));

export const setCVData = sender<[key: string, value: unknown]>('cvState/setCVData', 'key', 'value');
export const setBlockChild = sender<[block: string, index: number, value: unknown]>('cvState/setCVBlockChild', 'block', 'index', 'value');
export const deleteBlockChild = sender<[block: string, index: number]>('cvState/deleteCVBlockChild', 'block', 'index');
export const setCVColor = sender<[color: string]>('cvState/setCVColor', 'color');
export const setCVSpacing = sender<[spacing: string]>('cvState/setCVSpacing', 'spacing');
export const setCVFont = sender<[font: string]>('cvState/setCVFont', 'font');
export const setCVFontsize = sender<[fontSize: string]>('cvState/setCVFontSize', 'fontSize');
export const setCVLanguage = sender<[language: string]>('cvState/setCVLanguage', 'language');

export const setCLData = sender<[key: string, value: unknown]>('clState/setCLData', 'key', 'value');
export const setCLColor = sender<[color: string]>('clState/setCLColor', 'color');
export const setCLSpacing = sender<[spacing: string]>('clState/setCLSpacing', 'spacing');
export const setCLFont = sender<[font: string]>('clState/setCLFont', 'font');
export const setCLFontsize = sender<[fontSize: string]>('clState/setCLFontSize', 'fontSize');
export const setCLLanguage = sender<[lang: string]>('clState/setCLLanguage', 'lang');
export const setCLTemplateName = sender<[templateName: string]>('clState/setCLTemplateName', 'templateName');
