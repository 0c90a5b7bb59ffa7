import type { DesiredJobSetting } from '#/features/profile/professionalModel';
import type { Id } from '#/services/dataServices/wire';
import type { SystemConfigs } from '#/services/systemModel';

type WishedPlace = NonNullable<DesiredJobSetting['cities']>[number];
type SharedPosition = { id?: number; name: string };
/** What the user is about to tell an employer. */
export type ShareForm = {
  positions?: SharedPosition[];
  cities?: WishedPlace[];
  is_ready_move_new_location?: number;
  /** A key of the salary options */
  salary?: Id;
  levels?: number[];
  welfare?: number[];
  work_culture?: number[];
};

export const levelNames: Record<number, string> = { 1: 'Nhân viên', 2: 'Trưởng phòng', 3: 'Giám đốc và cấp cao hơn' };

export const formOf = (setting?: DesiredJobSetting | null): ShareForm =>
  setting
    ? {
        positions: setting.positions?.map(({ position_id, position_name }) => ({ id: position_id ?? undefined, name: position_name })),
        cities: setting.cities?.map(({ city_id, district_id }) => ({ city_id, district_id })),
        is_ready_move_new_location: setting.is_ready_move_new_location ?? undefined,
        salary: setting.salary ?? undefined,
        levels: setting.levels?.map(({ level }) => level),
        welfare: setting.welfare?.map(({ welfare }) => welfare),
        work_culture: setting.work_culture?.map(({ work_culture }) => work_culture),
      }
    : { is_ready_move_new_location: 0 };

/** The readiness to move alone tells an employer nothing. */
export const isEmpty = ({ positions, cities, salary, levels, welfare, work_culture }: ShareForm) =>
  !salary && [positions, cities, levels, welfare, work_culture].every(list => !list?.length);

/** What was never known is left out; what the user has emptied goes as an empty list. */
export const bodyOf = (form: ShareForm, employer_id: Id) => ({
  employer_id,
  professional_profile_desired_job: { salary: form.salary, is_ready_move_new_location: form.is_ready_move_new_location },
  positions: form.positions?.map(({ id, name }) => ({ position_name: name, position_id: id })),
  cities: form.cities?.map(({ city_id, district_id }) => ({ city_id, district_id: district_id ?? undefined })),
  levels: form.levels,
  welfare: form.welfare,
  work_culture: form.work_culture,
});

/** "Quận 1 / TP.HCM"; nothing for a place that is not in the list. */
export function placeName({ city_id, district_id }: WishedPlace, { cities = [] }: SystemConfigs) {
  const nameOf = (wanted?: number | null) => cities.find(({ id }) => id === wanted)?.short_name;
  const city = nameOf(city_id);
  return city && [nameOf(district_id), city].filter(Boolean).join(' / ');
}

export const labelOf = (labels: Record<string, string> = {}, key: Id = '') => (Object.hasOwn(labels, key) ? labels[key] : undefined);

/** The text that stands in the conversation for what was shared. */
export function summaryOf(form: ShareForm, configs: SystemConfigs) {
  const { salary, welfare, work_culture } = configs.config ?? {};
  const lines: [title: string, values?: (string | undefined)[]][] = [
    ['Vị trí công việc', form.positions?.map(({ name }) => name)],
    ['Địa điểm làm việc', form.cities?.map(place => placeName(place, configs))],
    ['Mức lương', form.salary ? [labelOf(salary, form.salary)] : []],
    ['Cấp bậc mong muốn', form.levels?.map(level => levelNames[level])],
    ['Phúc lợi mong muốn', form.welfare?.map(key => labelOf(welfare, key))],
    ['Văn hoá và môi trường làm việc', form.work_culture?.map(key => labelOf(work_culture, key))],
  ];
  return lines
    .filter(([, values]) => values?.length)
    .map(([title, values]) => `${title}: ${values?.filter(Boolean).join(', ')}\n\n`)
    .join('');
}
