import { jobDemandSurveyState } from './state/jobDemandSurveyState';
import { otherState } from './state/otherState';
import { surveyState } from './state/surveyState';

export const slices = { jobDemandSurveyState, otherState, surveyState };
export const watchers = {};
