import type { NotificationPayload } from '#/services/navigation/handleNotification';

export type UserNotification = {
  id: number;
  headings: string;
  contents: string;
  /** Without one the app's icon shows. */
  image: string;
  /** 0 until it is read. */
  viewed: number;
  /** ISO 8601 */
  created_at: string;
  /** What a press opens. */
  payload: NotificationPayload;
};

type Chosen = number | string | null;

/** A saved search of which the server tells the user by push. */
export type JobNotificationSetting = {
  id: number;
  keyword: string;
  city_id: Chosen;
  district_id: Chosen;
  exp: Chosen;
  salary: Chosen;
  category_id: Chosen;
  advanced_type: Chosen;
  created_at: string;
};

/** What an alert searches for, as far as it is known. */
export type AlertFilter = Partial<JobNotificationSetting>;

/** An alert as the form holds it. Without a value a field does not narrow the search. */
export type JobNotificationForm = {
  keyword: string;
  cityId?: Chosen;
  districtId?: Chosen;
  exp?: Chosen;
  salary?: Chosen;
  categoryId?: Chosen;
  jobType?: Chosen;
};

/** The jobs of one alert that were published in the period its push message named. */
export type NotifiedJobsRequest = {
  id: number | string;
  from?: string;
  to?: string;
  JobNotificationSetting: JobNotificationSetting;
};
