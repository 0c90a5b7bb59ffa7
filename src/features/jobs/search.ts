import type { JobSearchQuery } from '#/services/dataServices/jobs';
import { UserLevelEnum } from '#/services/levels';
import type { City } from '#/services/systemModel';
import type { FilterChoice, FilterChoices, Id, JobSearch } from './model';

/** The id to search for, in whichever form a filter was written; nothing for "all". */
export function filterId(choice: FilterChoice): Id | undefined {
  const id = typeof choice === 'object' ? choice?.id : choice;
  return id || undefined;
}

/** The filters that the app keeps, as a search takes them. */
export const filtersOf = ({ city, district, category, salary, exp, jobType }: FilterChoices) => ({
  city_id: filterId(city),
  jobType: filterId(jobType),
  salary: filterId(salary),
  exp: filterId(exp),
  category_id: filterId(category),
  district_id: filterId(district),
});

/** A place of the server's list, where provinces and districts stand side by side, as filters: a district belongs to its province. */
export function placeFilters(place: FilterChoice, cities: City[] = []): { city: FilterChoice; district?: FilterChoice } {
  const cityOf = (id: unknown) => cities.find(city => String(city.id) === String(id));
  const province = cityOf(cityOf(filterId(place))?.parent);
  if (!province) return { city: place };
  return typeof place === 'object' ? { city: province, district: place } : { city: province.id, district: place };
}

/**
 * The filters of the job map. It goes by its own place, so the area counts only when the map's filter form has set it, which keeps
 * whole options; another search keeps ids and may have been about any other province.
 */
export const mapFilters = ({ city, district, ...others }: FilterChoices) =>
  filtersOf({ ...others, ...(typeof city === 'object' && { city, district }) });

/** The filters that a search screen holds. They travel to and from other screens as the parameter `filters`. */
export type SearchFilterState = {
  cityID?: Id;
  districtID?: Id;
  categoryID?: Id;
  salaryID?: Id;
  expID?: Id;
  jobTypeID?: Id;
  /** Leaves out the jobs that do not suit the user's level. */
  autoFilter?: boolean;
  userLevel?: UserLevelEnum;
};

export const heldFilters = ({ city, district, category, salary, exp, jobType }: FilterChoices): SearchFilterState => ({
  cityID: filterId(city),
  districtID: filterId(district),
  categoryID: filterId(category),
  salaryID: filterId(salary),
  expID: filterId(exp),
  jobTypeID: filterId(jobType),
});

export const keptFilters = ({ cityID, districtID, categoryID, salaryID, expID, jobTypeID }: SearchFilterState): FilterChoices => ({
  city: cityID,
  district: districtID,
  category: categoryID,
  salary: salaryID,
  exp: expID,
  jobType: jobTypeID,
});

/** What leaves out the jobs that do not suit the user's level; beginners see them all. */
export const autoFilterOf = (isOn: boolean, userLevel?: UserLevelEnum | null) =>
  isOn && userLevel && userLevel !== UserLevelEnum.Junior ? { autoFilter: 1, userLevel } : {};

/** A search in the server's terms. */
export const queryOf = ({ jobType, isRefresh: _, ...search }: JobSearch, isPlyx?: boolean): JobSearchQuery => ({
  ...search,
  type: jobType,
  isPlyx,
});
