/*
 * Runs actions through the reducer alone, from its initial state, and compares the ids that are
 * left.
 */
import type { SurveyRecord } from '@/api/surveys/records';
import { LOGOUT } from '../resets';
import { clearSurvey, saveSurvey } from './actions';
import { surveysReducer } from './reducer';

const survey = (id: number): SurveyRecord => ({ id, values: [] });
const after = (...actions: Parameters<typeof surveysReducer>[1][]) =>
  actions.reduce(surveysReducer, undefined)?.surveys.map(({ id }) => id);

test('one questionnaire is held, until it is cleared by its own id or the member leaves', () => {
  const held = [saveSurvey(survey(11)), saveSurvey(survey(12))];
  expect(after(...held)).toEqual([12]);
  // Ids are compared strictly: 11 has already been replaced, and the string '12' is not the number
  // 12.
  expect(after(...held, clearSurvey(11), clearSurvey('12'))).toEqual([12]);
  expect(after(...held, clearSurvey(12))).toEqual([]);
  expect(after(...held, LOGOUT())).toEqual([]);
});
