import { createAction, createReducer } from '@reduxjs/toolkit';
import type { SurveyRecord } from '@/api/surveys/records';
import { isReset } from '../resets';

export const SAVE_SURVEY = createAction<{ survey: SurveyRecord }>('SAVE_SURVEY');
export const CLEAR_SURVEY = createAction<{ surveyId: SurveyRecord['id'] }>('CLEAR_SURVEY');

const initialState = {
  /** The questionnaire that was left half answered. There is never more than one. */
  surveys: [] as SurveyRecord[],
};

export const surveysReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(SAVE_SURVEY, (_state, { payload }) => ({ surveys: [payload.survey] }))
    .addCase(CLEAR_SURVEY, ({ surveys }, { payload }) => ({
      surveys: surveys.filter(({ id }) => id !== payload.surveyId),
    }))
    .addMatcher(isReset, () => initialState),
);
