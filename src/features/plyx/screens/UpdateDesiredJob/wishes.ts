import type { DesiredJobForm, DesiredJobSetting } from '#/features/profile/professionalModel';

/** The form. What is absent was never chosen. */
export type Wishes = Pick<DesiredJobSetting, 'experience' | 'salary'> &
  Required<Pick<DesiredJobSetting, 'is_share_employer' | 'is_notification_similar_job' | 'is_ready_move_new_location'>> &
  Pick<DesiredJobForm, 'categories' | 'cities' | 'skills' | 'levels' | 'welfare' | 'work_culture'> & {
    /** Without an id in the user's own words */
    positions?: { id?: number | null; name: string }[];
  };

export const noWishes: Wishes = { is_share_employer: 0, is_notification_similar_job: 0, is_ready_move_new_location: 0 };

export const wishesOf = (saved: DesiredJobSetting): Wishes => ({
  is_share_employer: saved.is_share_employer ?? 0,
  is_notification_similar_job: saved.is_notification_similar_job ?? 0,
  is_ready_move_new_location: saved.is_ready_move_new_location ?? 0,
  experience: saved.experience ?? undefined,
  salary: saved.salary ?? undefined,
  positions: saved.positions?.map(({ position_id: id, position_name: name }) => ({ id, name })),
  categories: saved.categories?.map(({ category_id }) => category_id),
  cities: saved.cities?.map(({ city_id, district_id }) => ({ city_id, district_id })),
  skills: saved.skills?.map(({ skill_id }) => skill_id),
  levels: saved.levels?.map(({ level }) => level),
  welfare: saved.welfare?.map(({ welfare }) => welfare),
  work_culture: saved.work_culture?.map(({ work_culture }) => work_culture),
});

export function formOf({ positions, ...wishes }: Wishes): DesiredJobForm {
  const { is_share_employer, is_notification_similar_job, experience, is_ready_move_new_location, salary, ...lists } = wishes;
  return {
    professional_profile_desired_job: {
      is_share_employer,
      is_notification_similar_job,
      experience,
      is_ready_move_new_location,
      salary,
    },
    positions: (positions ?? []).map(({ id, name }) => ({ position_name: name, position_id: id })),
    ...lists,
  };
}

/** The latest choice comes first. */
export const toggle = (codes: number[] = [], code: number) =>
  codes.includes(code) ? codes.filter(other => other !== code) : [code, ...codes];

export const without = <Item>(list: Item[] = [], index: number) => list.filter((_, at) => at !== index);
