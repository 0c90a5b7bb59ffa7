import type { Routes } from '#/services/navigation';
import { JobDemandSurvey } from './screens/JobDemandSurvey';
import { Survey } from './screens/Survey';
import { DoneJobDemandSurveyModal, DoneTopicSurveyModal } from './screens/thanksModals';

declare module '#/services/navigation' {
  interface RouteParams {
    Survey: undefined;
    JobDemandSurvey: undefined;
    DoneTopicSurveyModal: { onClose?: () => void };
    DoneJobDemandSurveyModal: { onClose?: () => void };
  }
}

export const routes: Routes = {
  modals: [
    { name: 'DoneTopicSurveyModal', getScreen: () => DoneTopicSurveyModal },
    { name: 'DoneJobDemandSurveyModal', getScreen: () => DoneJobDemandSurveyModal },
  ],
  main: [
    { name: 'Survey', getScreen: () => Survey },
    { name: 'JobDemandSurvey', getScreen: () => JobDemandSurvey },
  ],
};
