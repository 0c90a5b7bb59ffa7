import type { Routes } from '#/services/navigation';

export const routes: Routes = {
  modals: [{ name: 'DoneTopicSurveyModal' }, { name: 'DoneJobDemandSurveyModal' }],
  main: [{ name: 'Survey' }, { name: 'JobDemandSurvey' }],
};
