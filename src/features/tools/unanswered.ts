/** The numbers from 1 to `count` without an answer, in order. */
export const unanswered = (answers: Readonly<Record<number, unknown>>, count: number) =>
  Array.from({ length: count }, (_, index) => index + 1).filter(question => answers[question] === undefined);
