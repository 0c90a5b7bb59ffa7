import { get, post } from './wire';

export const miTest = {
  getListMIQuestion: () => get('/mi-test/questions'),
  submitAnswers: (answers: object, complete_in_seconds: number, answer_tracks: object) =>
    post('/mi-test/submit-answer', { answers, complete_in_seconds, answer_tracks }),
  getLastResult: () => get('/mi-test/last-result'),
};
