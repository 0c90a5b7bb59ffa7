import type { MIQuestion, MIResult } from '#/features/tools/model';
import { get, post, type Reply } from './wire';

export const miTest = {
  getListMIQuestion: () => get<Reply<{ questions?: MIQuestion[] }>>('/mi-test/questions'),
  submitAnswers: (answers: object, complete_in_seconds: number, answer_tracks: object) =>
    post<Reply<{ url?: string }>>('/mi-test/submit-answer', { answers, complete_in_seconds, answer_tracks }),
  getLastResult: () => get<Reply<MIResult | null>>('/mi-test/last-result'),
};
