import type { Routes } from '#/services/navigation';
import { Survey } from './screens/Survey';

declare module '#/services/navigation' {
  interface RouteParams {
    Survey: undefined;
  }
}

export const routes: Routes = {
  modals: [{ name: 'DoneTopicSurveyModal' }, { name: 'DoneJobDemandSurveyModal' }],
  main: [{ name: 'Survey', getScreen: () => Survey }, { name: 'JobDemandSurvey' }],
};
