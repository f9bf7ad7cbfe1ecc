/*
 * Sends tests and applications to the sandbox, whose rules can lose a request, lose only its
 * answer or put another reply in its place. What counts is what the thunks resolve to, together
 * with what the sandbox received or the store holds afterwards.
 */
import { sandbox } from '@test/sandbox';
import { eventually, signedInStore } from '@test/store';
import { GetActivitiesService } from '@/api/diary/GetActivitiesService';
import type { SurveyRecord } from '@/api/surveys/records';
import { addDays, type Day, today } from '@/lib/days';
import { loadProduct } from '../shop/products/actions';
import { load } from '../work';
import { findPlannedLifo, loadLifestyleTest, sendAnalysis, sendTest } from './requests';

const PLANNED_ON = addDays(today(), 9);
const ONLINE_TRAINING = 2008;
const OTHER_TRAINING = 2028;
const analysis: SurveyRecord = { id: 1, values: [] };

/**
 * The request is carried out before the connection drops, so the sender sees a failure for
 * something that was done.
 */
const loseAnswer = (path: string) => sandbox.rule({ method: 'POST', path, drop: true, afterwards: true });

test('a scheduled test whose answer was lost is performed once, with the answers of the last try', async () => {
  const { dispatch } = await signedInStore();
  const tests = async () =>
    (await dispatch(load({ request: GetActivitiesService.loadForDate(PLANNED_ON, 'test') })))?.diarynotations ?? [];
  const [planned] = await tests();
  const answered = (value: string) =>
    ({ ...planned?.data, values: [{ id: 31, type: 'value', name: 'Push-ups', value }] }) as SurveyRecord;

  await loseAnswer('v5/test');
  expect(await dispatch(sendTest(answered('24')))).toBe(false);
  expect(await dispatch(sendTest(answered('25')))).toBe(true);
  // The 24 did arrive, so the 25 has to replace it in the one entry and not add a second.
  expect(await tests()).toMatchObject([{ data: { status: 'performed', values: [{ value: '25' }] } }]);
});

test('an application whose answer was lost is sent once, also when another day was chosen since', async () => {
  const { dispatch } = await signedInStore('new@example.com');
  // sendAnalysis takes the product from the store. Without it, newApplication would have nothing
  // to recognise an earlier application by.
  await dispatch(loadProduct(ONLINE_TRAINING));
  const apply = (date: Day) => dispatch(sendAnalysis(analysis, { coachProductId: ONLINE_TRAINING, date, months: 3 }));

  await loseAnswer('application');
  expect(await apply(PLANNED_ON)).toBe(false);
  // The date is not part of the key, which is "application 2008" for both tries, so the second is
  // matched with the first.
  expect(await apply(addDays(PLANNED_ON, 7))).toBe(true);
  expect(await sandbox.requests('POST .*application')).toHaveLength(1);
});

test('an application to one coach does not pass for a lost one to another', async () => {
  const { dispatch } = await signedInStore('new@example.com');
  const apply = async (coachProductId: number) => {
    await dispatch(loadProduct(coachProductId));
    return dispatch(sendAnalysis(analysis, { coachProductId, date: PLANNED_ON, months: 3 }));
  };
  await sandbox.rule({ method: 'POST', path: 'application', drop: true });
  // The calls run one after another, from left to right: the first is lost before it is carried
  // out, the second goes to the other coach, the third repeats the first.
  expect([await apply(ONLINE_TRAINING), await apply(OTHER_TRAINING), await apply(ONLINE_TRAINING)]).toEqual([
    false,
    true,
    true,
  ]);
  // If the other coach's program passed for the lost application, the third call would send
  // nothing and this would be 1.
  expect(await sandbox.requests(`POST .*${ONLINE_TRAINING}/application`)).toHaveLength(2);
});

test('the lifestyle test gives the member a health profile', async () => {
  const { dispatch, getState } = await signedInStore('new@example.com');
  const survey = await dispatch(loadLifestyleTest());
  if (!survey) throw new Error('The test could not be loaded');
  expect(getState().home.user.healthprofile).toBeUndefined();
  expect(await dispatch(sendTest(survey))).toBe(true);
  // sendTest starts loadUser without waiting for it, so the profile may arrive after the result.
  await eventually(() => expect(getState().home.user.healthprofile).toBeDefined());
});

test("the LIFO survey completes a LIFO test, and not a coach's fitness test that is planned before it", async () => {
  const { dispatch } = await signedInStore();
  const planned = (id: number, type: string) => ({
    type: 'test',
    data: { id, type, status: 'planned', date: today() },
  });
  const listing = (diarynotations: object[], next_start: number | null = null) =>
    sandbox.rule({ path: 'v7/diarynotation', times: 1, body: { result: { diarynotations, next_start } } });
  // This page has no LIFO test, and its next_start of 10 is beyond 0, so the search goes on to the
  // second page. There it passes over 3, a fitness test, and takes 2.
  await listing([planned(1, 'test')], 10);
  await listing([planned(3, 'test'), planned(2, 'lifo')]);
  expect(await dispatch(findPlannedLifo())).toMatchObject({ data: { id: 2 } });
  // A next_start of null counts as 0 and ends the search. The result is null, since undefined
  // would mean a failure.
  await listing([planned(1, 'test')]);
  expect(await dispatch(findPlannedLifo())).toBeNull();
});
