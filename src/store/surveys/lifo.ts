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
import { send } from '../sending';
import type { Thunk } from '../types';
import { load } from '../work';
import { clearSurvey } from './actions';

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

/** What the LIFO service took last. When only the test could not be recorded, the next try need not store it again. */
let stored: { answers: string; id: number } | undefined;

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
    const input = answersOf(survey, getState().home.user.id, planned?.lifo_group_id);
    const answers = JSON.stringify(input);
    if (stored?.answers !== answers) {
      const saved = await store(input);
      if (!saved) return 'unreachable';
      if (saved.status !== 'OK' || !saved.survey_answer_id) return 'refused';
      stored = { answers, id: saved.survey_answer_id };
    }
    const { id } = stored;

    const test = planned ? { ...planned, comment: planned.comment ?? '' } : { type: 'lifo', comment: '' };
    const submit = (testId = planned?.id) => SurveyService.submitLifo({ ...test, id: testId }, id);
    const request = planned?.id
      ? submit()
      : newEntry({ type: 'test', fields: { date: today(), lifo_id: id }, save: submit });
    const { error, payload } = await dispatch(send(request));
    if (error) return 'refused';

    stored = undefined;
    dispatch(clearSurvey(survey.id));
    void dispatch(loadTests());
    dispatch(updateNotations());
    return { id, test_id: payload.result?.id ?? planned?.id };
  };
