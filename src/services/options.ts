import type { Id } from '#/services/dataServices/wire';
import type { City, SystemConfigs } from './systemModel';

/** A province, whose `parent` is 0, or a district of the province that `parent` names. */
export type CityEntry = City;
/** One entry of a table from key to label, with the key as text. */
export type FilterOption = { id: Id; name: string };

export const citiesOf = ({ cities = [] }: SystemConfigs) => cities;

/** Whole-number keys come first, the lowest on top; the others keep the server's order. */
export const optionsOf = (labels: Record<string, string> = {}): FilterOption[] =>
  Object.entries(labels).map(([id, name]) => ({ id, name }));

export const optionAt = (labels: Record<string, string> = {}, id?: Id): FilterOption | undefined =>
  id !== undefined && Object.hasOwn(labels, id) ? { id, name: labels[id] } : undefined;

/** No experience reads as a beginning. */
export const experienceName = (label: string) => (label === 'Chưa có kinh nghiệm' ? 'Sắp đi làm' : label);
