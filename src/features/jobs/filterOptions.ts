import type { Option, SystemConfigs } from '#/services/systemModel';
import type { Id } from './model';

/** A province, whose `parent` is 0, or a district of the province that `parent` names. */
export type CityEntry = { id: number; parent: number; name: string; short_name: string; postal_code: number };
/** One entry of a table from key to label, with the key as text. */
export type FilterOption = { id: Id; name: string };

const isCity = (entry: Option): entry is CityEntry => 'parent' in entry;
export const citiesOf = ({ cities = [] }: SystemConfigs) => cities.filter(isCity);

/** Whole-number keys come first, the lowest on top; the others keep the server's order. */
export const optionsOf = (labels: Record<string, string> = {}): FilterOption[] =>
  Object.entries(labels).map(([id, name]) => ({ id, name }));

export const optionAt = (labels: Record<string, string> = {}, id?: Id): FilterOption | undefined =>
  id !== undefined && Object.hasOwn(labels, id) ? { id, name: labels[id] } : undefined;

/** No experience reads as a beginning. */
export const experienceName = (label: string) => (label === 'Chưa có kinh nghiệm' ? 'Sắp đi làm' : label);
