import { answerTexts, choose } from './answerTexts';
import { JOB_DEMAND_QUESTIONS, tipOf } from './jobDemandQuestions';

test('answers are sent in the order of choosing, with the free text as typed', () => {
  const [first, second] = JOB_DEMAND_QUESTIONS;
  expect(answerTexts({ 1: [], 0: [2, 0], 3: [] }, { 0: ' \n', 1: '  chat nhóm ', 3: '' })).toEqual({
    0: [first.answers[2], first.answers[0]],
    1: ['  chat nhóm '],
    3: [],
  });
  expect(answerTexts({ 1: [9, 99] }, {})).toEqual({ 1: [second.answers[9]] });
});

test.each([
  [[0, 1], 2, { multiple: true, maxSelected: 3 }, [0, 1, 2]],
  [[0, 1, 2], 3, { multiple: true, maxSelected: 3 }, [0, 1, 2]],
  [[0, 1, 2], 1, { multiple: true, maxSelected: 3 }, [0, 2]],
  [[1], 0, {}, [0]],
  [[1], 1, {}, []],
])('%j and a tap on %d with %j', (chosen, option, rule, result) => {
  expect(choose(chosen, option, rule)).toEqual(result);
});

test.each([
  [9, 0, /www\./],
  [9, 1, /tâm huyết/],
  [9, 3, /nhiều kinh nghiệm/],
  [9, undefined, /nhiều kinh nghiệm/],
  [11, 2, /rõ ràng hơn/],
  [11, 3, /rất tự tin/],
  [13, 2, /^Thật tuyệt vời/],
  [13, 1, /giúp được bạn/],
  [14, 2, /năng suất/],
  [14, 3, /cuối cùng/],
  [14, undefined, /cuối cùng/],
])('on question %d after option %s the mascot says %s', (number, before, tip) => {
  expect(tipOf(number - 1, before === undefined ? {} : { [number - 2]: [before] })).toMatch(tip);
});
