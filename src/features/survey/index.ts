import { jobDemandSurveyState } from './state/jobDemandSurveyState';
import { otherState } from './state/otherState';
import { otherWatchers } from './state/otherWorkers';
import { surveyState } from './state/surveyState';
import { watchSurveySagas } from './state/surveyWorkers';

export const slices = { jobDemandSurveyState, otherState, surveyState };
export const watchers = { watchSurveySagas, ...otherWatchers };
