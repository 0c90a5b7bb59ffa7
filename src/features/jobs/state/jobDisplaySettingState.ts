import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { configs } from '#/services/configs';
import { mappingTitle } from '#/services/navigation/mappingTitle';
import type { JobDisplaySettingEntry } from '../model';

const { jobTypes } = configs;

const titles: Record<string, string> = mappingTitle;
const entry = (jobType: string, icon: string): JobDisplaySettingEntry => ({
  icon,
  isDisplaying: true,
  title: titles[jobType],
  canHide: jobType !== jobTypes.FEATURED,
  jobType,
});

export const initJobDisplaySettings = [
  entry(jobTypes.FEATURED, 'star'),
  entry(jobTypes.ATTRACTIVE, 'award'),
  entry(jobTypes.IT, 'thumbs-up'),
  entry(jobTypes.MANAGER, 'briefcase'),
  entry(jobTypes.HIGH_SALARY, 'bar-chart-2'),
  entry(jobTypes.INTERN, 'file'),
  entry(jobTypes.PART_TIME_JOB, 'clock'),
  entry(jobTypes.NEWEST, 'sun'),
  entry(jobTypes.APPLIED, 'check-square'),
  entry(jobTypes.SAVED, 'heart'),
];

/** The order is the phone's: it stays when its user signs out. */
const slice = createSlice({
  name: 'jobDisplaySettingState',
  initialState: { displaySettings: initJobDisplaySettings },
  reducers: {
    setDisplaySettings: (state, { payload }: PayloadAction<{ settingData: JobDisplaySettingEntry[] }>) => {
      state.displaySettings = payload.settingData;
    },
  },
});

export const jobDisplaySettingState = slice.reducer;
export const jobDisplaySettingActions = slice.actions;
