import type { JobDemandAnswerTexts } from '../../model';
import { JOB_DEMAND_QUESTIONS } from './jobDemandQuestions';

type Answers = Readonly<Record<number, readonly number[]>>;

/** What is sent: the chosen options in the order they were chosen, then the free text as typed. */
export const answerTexts = (answers: Answers, customAnswers: Readonly<Record<number, string>>): JobDemandAnswerTexts =>
  Object.fromEntries(
    Object.entries(answers).map(([question, chosen]) => {
      const custom = customAnswers[Number(question)] ?? '';
      const texts = chosen.flatMap(answer => JOB_DEMAND_QUESTIONS[Number(question)]?.answers[answer] ?? []);
      return [question, custom.trim() ? [...texts, custom] : texts];
    }),
  );

/** The choice after a tap on an option. */
export function choose(chosen: readonly number[], option: number, { multiple = false, maxSelected = Number.POSITIVE_INFINITY }) {
  if (chosen.includes(option)) return chosen.filter(other => other !== option);
  if (!multiple) return [option];
  return chosen.length < maxSelected ? [...chosen, option] : chosen;
}
