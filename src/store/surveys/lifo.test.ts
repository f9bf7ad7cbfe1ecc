/** @edition torvane */
import { sandbox } from '@test/sandbox';
import { signedInStore } from '@test/store';
import { initApollo } from '@/api/graphql/apollo';
import { GET_LIFO_ANSWER, GET_LIFO_SURVEY } from '@/api/surveys/lifo';
import type { SurveyRecord } from '@/api/surveys/records';
import { today } from '@/lib/days';
import { demoEntryIds } from '../../../sandbox/diary/demoIds';
import { saveSurvey } from './actions';
import { sendLifo } from './lifo';

const context = { clientName: 'lifo' };
/**
 * The id belongs to an entry of the sandbox's diary. The group, 12, is what the stored answers
 * have to carry as their group_id.
 */
const planned = {
  id: demoEntryIds.plannedLifo,
  type: 'lifo',
  status: 'planned',
  date: today(),
  lifo_group_id: 12,
} as const;

/** Each ending gets the rank of its place. */
async function answered(): Promise<SurveyRecord> {
  const variables = { surveyKey: 'lifo', locale: 'hr' };
  const { data } = await initApollo().query({ query: GET_LIFO_SURVEY, variables, context });
  const { id = 0, key, questions = [] } = data?.survey ?? {};
  const values = questions.map(({ id, text, options }) => {
    // The first option gets 1, the second 2 and so on, each under the option's id, by which
    // answersOf looks it up.
    const answers = Object.fromEntries(options.map((option, index) => [option.id, index + 1]));
    return { id, type: 'lifo', name: text, options, answers };
  });
  return { id, key, values };
}

/**
 * The query for the survey is a POST to the same service, so only the name of the mutation in the
 * body tells stored answers apart.
 */
const storedAnswers = async () =>
  (await sandbox.requests('POST .*lifo')).filter(({ body }) => body.includes('saveAnswers('));

test('from the list of tests, the answers complete the test that is planned for these days', async () => {
  const { dispatch } = await signedInStore();
  const survey = await answered();
  // The search for a planned test fails, so sendLifo stops before it stores anything. The first
  // stored answers below are therefore those of the second try.
  await sandbox.rule({ path: 'v7/diarynotation', status: 500 });
  expect(await dispatch(sendLifo(survey))).toBe('unreachable');
  const diarynotations = [{ type: 'test', data: planned }];
  await sandbox.rule({ path: 'v7/diarynotation', body: { result: { diarynotations } } });
  expect(await dispatch(sendLifo(survey))).toMatchObject({ test_id: planned.id });
  expect((await storedAnswers())[0]?.body).toContain('"group_id":12');
});

test('the answers complete the planned test, and each half of them is worth 90 points', async () => {
  const { dispatch, getState } = await signedInStore();
  const survey = await answered();
  dispatch(saveSurvey(survey));
  const report = await dispatch(sendLifo(survey, planned));
  expect(report).toMatchObject({ test_id: planned.id });
  // The questionnaire is dropped only after the diary has accepted the test.
  expect(getState().surveys.surveys).toEqual([]);
  expect((await storedAnswers())[0]?.body).toContain('"group_id":12');

  // Failures are plain strings, so the type has to be checked before the id can be read.
  const surveyAnswerId = typeof report === 'object' ? Number(report.id) : 0;
  const { data } = await initApollo().query({ query: GET_LIFO_ANSWER, variables: { surveyAnswerId }, context });
  const { favorable, unfavorable } = data?.userSurveyAnswer.result ?? {};
  // A missing half counts as four zeros, so an incomplete result fails the sum of 90 instead of
  // throwing.
  for (const { SG = 0, CT = 0, CH = 0, AD = 0 } of [{ ...favorable }, { ...unfavorable }]) {
    expect(SG + CT + CH + AD).toBe(90);
  }
});

test('a planned test whose answer was lost is the one that is taken up again from the list of tests', async () => {
  const { dispatch } = await signedInStore();
  const survey = await answered();
  // The diary carries out the request and only its answer is lost, so the sender can't tell that
  // the test was recorded.
  await sandbox.rule({ path: 'v5/test', drop: true, afterwards: true });
  expect(await dispatch(sendLifo(survey, planned))).toBe('refused');
  // No planned test is passed this time. sendLifo finds it in takenLifo, where the first try left
  // it with the answers, and does not search the diary.
  expect(await dispatch(sendLifo(survey))).toMatchObject({ test_id: planned.id });
  const sent = await sandbox.requests('POST .*v5/test');
  expect(sent.map(({ form }) => JSON.parse(form.object ?? '').id)).toEqual([planned.id, planned.id]);
  // Both tries give the same JSON, group included, so the second one skips the mutation.
  expect(await storedAnswers()).toHaveLength(1);
});

test('when the test could not be recorded, the next try does not store the answers again', async () => {
  const { dispatch, getState } = await signedInStore();
  const survey = await answered();
  dispatch(saveSurvey(survey));
  // Without afterwards the request itself is lost: the answers are stored by now, but the diary
  // has no test for them.
  await sandbox.rule({ path: 'v5/test', drop: true });
  expect(await dispatch(sendLifo(survey))).toBe('refused');
  expect(getState().surveys.surveys).toHaveLength(1);
  expect(await dispatch(sendLifo(survey))).toMatchObject({ id: expect.any(Number), test_id: expect.any(Number) });
  expect(await storedAnswers()).toHaveLength(1);
});
