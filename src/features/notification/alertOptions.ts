import { citiesOf, optionAt } from '#/services/options';
import type { Option, SystemConfigs } from '#/services/systemModel';
import type { AlertFilter } from './model';

/** The options that an alert's ids stand for. An id that the configuration lacks stands for none. */
export function optionsOfAlert(alert: AlertFilter, systemConfigs: SystemConfigs) {
  const { config = {}, categories = [] } = systemConfigs;
  const cities = citiesOf(systemConfigs);
  const exp = optionAt(config.exp, keyOf(alert.exp));
  return {
    city: find(cities, alert.city_id),
    district: find(cities, alert.district_id),
    exp,
    /** Who has no experience yet is about to begin. */
    experience: exp?.id === '1' ? { ...exp, name: 'Sắp đi làm' } : exp,
    salary: optionAt(config.salary, keyOf(alert.salary)),
    category: find(categories, alert.category_id),
    jobType: optionAt(config.job_type, keyOf(alert.advanced_type)),
  };
}

type Id = number | string | null;
const keyOf = (id?: Id) => (id ? String(id) : undefined);
const find = <Entry extends Option>(entries: Entry[], id?: Id) => entries.find(entry => String(entry.id) === keyOf(id));
