import type { TestData } from '@/api/diary/records';
import { initApollo } from '@/api/graphql/apollo';
import { readShape } from '@/api/shape';
import { SAVE_LIFO_ANSWERS, type SavedAnswers, savedAnswersShape, type UserAnswerInput } from '@/api/surveys/lifo';
import type { SurveyRecord } from '@/api/surveys/records';
import { SurveyService } from '@/api/surveys/SurveyService';
import { today } from '@/lib/days';
import type { Id } from '@/navigation/route';
import type { RouteParams } from '@/navigation/types';
import { loadTests } from '../diary/lists';
import { updateNotations } from '../diary/updateNotations';
import { newEntry } from '../once/newEntry';
import { outcomeOf } from '../sending';
import type { Thunk } from '../types';
import { load } from '../work';
import { clearSurvey } from './actions';
import { LIFO_TAKEN } from './reducer';
import { findPlannedLifo } from './requests';

/** The test in the diary. Its questions are with the LIFO service. */
export const loadLifoTest = (id: Id) => load({ request: SurveyService.getTest(id, 'record') });

const answersOf = ({ key = '', values }: SurveyRecord, user_id = 0, group_id?: number): UserAnswerInput => ({
  user_id,
  survey_key: key,
  group_id: group_id || null,
  answers: values.map(({ id, options = [], answers = {} }) => ({
    question_id: id,
    options: options.map((option) => ({ option_id: option.id, value: answers[option.id] ?? null })),
  })),
});

async function store(answers: UserAnswerInput): Promise<SavedAnswers | undefined> {
  const reply = await initApollo()
    .mutate({ mutation: SAVE_LIFO_ANSWERS, variables: { answers }, context: { clientName: 'lifo' } })
    .catch(() => undefined);
  return readShape(reply?.data, savedAnswersShape)?.saveAnswers;
}

/**
 * Sends the answers to the LIFO service and records the test in the diary. Resolves to what the report asks for, or to
 * why there is none: the service could not be reached, or one of the two was refused.
 */
export const sendLifo =
  (survey: SurveyRecord, planned?: TestData): Thunk<RouteParams['lifoSurveyResult'] | 'unreachable' | 'refused'> =>
  async (dispatch, getState) => {
    const { home, surveys } = getState();
    let taken = surveys.takenLifo;
    // From the list of tests, the planned one is not known. It is looked for as late as this, since it may have been done.
    const found = planned || taken ? null : await dispatch(findPlannedLifo());
    if (found === undefined) return 'unreachable';
    const test = planned ?? taken?.planned ?? found?.data;
    const input = answersOf(survey, home.user.id, test?.lifo_group_id);
    const answers = JSON.stringify(input);
    if (taken?.answers !== answers) {
      const saved = await store(input);
      if (!saved) return 'unreachable';
      if (saved.status !== 'OK' || !saved.survey_answer_id) return 'refused';
      taken = { begunAt: taken?.begunAt ?? Date.now(), answers, answerId: saved.survey_answer_id, planned: test };
      dispatch(LIFO_TAKEN(taken));
    }
    const { begunAt, answerId: id } = taken;

    const record = test ? { ...test, comment: test.comment ?? '' } : { type: 'lifo', comment: '' };
    const submit = (testId = test?.id) => SurveyService.submitLifo({ ...record, id: testId }, id);
    const request = test?.id
      ? submit()
      : newEntry({ type: 'test', draft: `lifo ${begunAt}`, fields: { date: today(), lifo_id: id }, save: submit });
    const { error, payload } = await dispatch(outcomeOf(request));
    if (error) return 'refused';

    dispatch(clearSurvey(survey.id));
    void dispatch(loadTests());
    dispatch(updateNotations());
    return { id, test_id: payload.result?.id ?? test?.id };
  };
