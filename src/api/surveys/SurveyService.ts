/*
 * Fetches questionnaires and sends them back answered: the analysis of a coach product, the
 * lifestyle test and the tests of the diary. A test is marked as performed and dated before it is
 * posted, by `performed` for an ordinary test and within `submitLifo` for a LIFO one. Both are
 * posted to the same path under the same request name.
 */
import { type Day, today } from '@/lib/days';
import { type NotationPage, notationShape, type TestData } from '../diary/records';
import { path } from '../encoding';
import { command, request } from '../request';
import { listOf, type Shape } from '../shape';
import { type SurveyRecord, surveyShape } from './records';

type Id = number | string;

/** A test in the diary, or one that is not there yet. */
export type SentTest = SurveyRecord &
  Partial<Pick<TestData, 'status' | 'date' | 'is_lifestyletest' | 'lifo_indicators'>>;

/** Answering a test performs it, on the day that it was planned for. */
function performed(test: SentTest): SentTest {
  // A test that is already performed comes back as the same object, with its date untouched. Any
  // other is copied: one planned for "2026-05-20" keeps that day, and one whose date is missing or
  // empty gets today's.
  return test.status === 'performed' ? test : { ...test, status: 'performed', date: test.date || today() };
}

export const SurveyService = {
  getAnalysis: (coachProductId: Id) =>
    request<{ analysis: SurveyRecord }>('GET_ANALYSIS', 'get', path`v4/coachproduct/${coachProductId}/analysis`, {
      shape: { analysis: surveyShape },
    }),

  getLifestyleTest: () =>
    request<SurveyRecord>('GET_LIFESTYLE_TEST', 'get', path`v3/lifestyletest`, { shape: surveyShape }),

  // The default shape covers the questionnaire alone. Pass another to have the test's own fields,
  // such as `status`, read by a shape too.
  getTest: (id: Id, shape: Shape<SentTest> = surveyShape) =>
    request<SentTest>('GET_TEST', 'get', path`v5/test/${id}`, { shape }),

  submitTest: (test: SentTest) =>
    command<TestData>('SUBMIT_TEST', 'post', path`v5/test`, { form: { object: performed(test) } }),

  /** `answerId` is what the LIFO service calls the answers. */
  submitLifo(test: Partial<SentTest>, answerId: Id) {
    // Spread last into the object below, so it replaces the status and date that `test` brought.
    // For a performed test it is empty, and both stay as they were.
    const done = test.status === 'performed' ? {} : { status: 'performed', date: today() };
    const object = { ...test, lifo_id: answerId, title: test.title || today(), ...done };
    return command<TestData>('SUBMIT_TEST', 'post', path`v5/test`, { form: { object } });
  },

  /** Both days are included. */
  loadPlannedTest: (min_date?: Day, max_date?: Day, offset?: number) =>
    request<NotationPage<'test'>>('GET_LATEST_ACTIVITIES', 'get', path`v7/diarynotation`, {
      params: { limit: 10, selection: 'planned', types: 'test', min_date, max_date, offset },
      shape: { diarynotations: listOf(notationShape) },
    }),

  submitAnalysis: (analysis: SurveyRecord, coachProductId: Id, start_date?: Day, months?: number) =>
    command('SUBMIT_ANALYSIS', 'post', path`v4/coachproduct/${coachProductId}/application`, {
      form: { analysis, start_date, months },
    }),
};
