/*
 * Checks the plain functions that carry a questionnaire from opening to sending: numbering and
 * copying, cleaning typed numbers, telling what is answered, filling in or leaving out values, and
 * merging with a newer stored test. They take records and return new ones, so no store or screen
 * is needed. The merge tests run the answers through start and finish first, as the merge compares
 * finished answers.
 */
import type { SurveyItem } from '@/api/surveys/records';
import { finishSurvey, giveRank, isAnswered, keepNumber, startSurvey, withLatestAnswers } from './answers';

/**
 * The type serves as the id as well, which is enough where no answer is looked up by its id.
 */
const item = (type: string, value?: SurveyItem['value']): SurveyItem => ({ id: type, type, name: type, value });

test.each([
  ['62 kg', '62'],
  ['12,5', '12.5'],
  [' -4 ', '4'],
  ['1.2.3', '1.2'],
  ['.', '.'],
  ['kg', ''],
])('a number field keeps of %j only %j', (typed, kept) => expect(keepNumber(typed)).toBe(kept));

test('the form numbers its questions, and works on a copy', () => {
  // The title takes no number, so the slider is question 1. 'x' is no list and gives way to an
  // empty one, while 0 is kept as a real value.
  const values = [item('title'), item('range', ''), item('multiple_choice', 'x'), item('value', 0)];
  // In a module, writing to a frozen object throws, so a change to the opened record would fail
  // the test.
  const survey = Object.freeze({ values: values.map(Object.freeze) as SurveyItem[] });
  expect(startSurvey(survey).values).toMatchObject([
    { type: 'title' },
    { number: 1, value: '' },
    { number: 2, value: [] },
    { number: 3, value: 0 },
  ]);
});

test('a slider counts as answered once it was moved or sent, and is sent from the middle until then', () => {
  // '0' must count as answered although it is the lowest position. The first two hold no number
  // and are sent as the middle, 5; the others keep their value and its type.
  const { values } = startSurvey({ values: ['', 'x', 5, '5', '0'].map((value) => item('range', value)) });
  expect(values.map(isAnswered)).toEqual([false, false, true, true, true]);
  expect(finishSurvey({ values }).values.map(({ value }) => value)).toEqual([5, 5, 5, '5', '0']);
});

test.each([
  ['test', ['text', 0]],
  ['analysis', ['text', '', '', 0]],
])('a %s is sent with the values %j', (type, sent) => {
  // '.' holds no digit and counts as not measured, like the empty text. An analysis keeps the
  // places of both as empty texts and a test drops them, while 0 is sent by either.
  const values = [item('text', 'text'), item('value', ''), item('value', '.'), item('value', 0)];
  expect(finishSurvey({ type, values }).values.map(({ value }) => value)).toEqual(sent);
});

test('an edited test keeps the answers that another phone has given since, but for those that were changed here', () => {
  const test = (...values: SurveyItem['value'][]) => ({
    type: 'test',
    values: ['text', 'range', 'multiple_choice', 'value', 'value'].map((type, id) => ({
      ...{ id, type, name: type },
      value: values[id],
    })),
  });
  // The first value stands for each case of the merge: the text was changed here, the slider and
  // the choices were not, one measured value was cleared here, and the last was left at 2.
  const opened = test('a', null, null, 1, 2);
  const answered = finishSurvey(startSurvey(test('mine', null, null, '', 2)));
  const stored = { ...test('b', 8, [1], 3, 4), title: 'Moved' };
  const merged = withLatestAnswers(opened, answered, stored);
  expect(merged).toMatchObject({ title: 'Moved' });
  // Id 3 went from 1 to nothing here, which is a change, so the stored 3 is overruled and the
  // empty value left out. Id 4 was untouched and takes the stored 4.
  expect(merged.values.map(({ id, value }) => [id, value])).toEqual([
    [0, 'mine'],
    [1, 8],
    [2, [1]],
    [4, 4],
  ]);
});

test('a question and a measured value may have the same id', () => {
  const test = (answer: string, reps: number) => ({
    type: 'test',
    values: [
      { id: 1, type: 'choice', name: 'Sleep', value: answer },
      { id: 1, type: 'value', name: 'Push-ups', value: reps },
    ],
  });
  // Only the reps differ, 24 against 30. A lookup by id alone would find the choice for both
  // entries and miss that change.
  const merged = withLatestAnswers(test('2', 24), finishSurvey(startSurvey(test('2', 30))), test('2', 24));
  expect(merged.values.map(({ value }) => value)).toEqual(['2', 30]);
});

test('a rank belongs to one statement', () => {
  const first = giveRank({ a: null, b: null }, 'a', 4);
  // Rank 4 moves from a to b, which leaves a without one.
  const moved = giveRank(first, 'b', 4);
  expect(moved).toEqual({ a: null, b: 4 });
  expect(giveRank(moved, 'b', 2)).toEqual({ a: null, b: 2 });
  expect(giveRank(moved, 'b', 4)).toEqual(moved);
});
