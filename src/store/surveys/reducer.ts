import { createAction, createReducer } from '@reduxjs/toolkit';
import type { TestData } from '@/api/diary/records';
import type { SurveyRecord } from '@/api/surveys/records';
import { isReset, resetKeeping } from '../resets';

export const SAVE_SURVEY = createAction<{ survey: SurveyRecord }>('SAVE_SURVEY');
export const LIFO_TAKEN = createAction<TakenLifo>('LIFO_TAKEN');
export const CLEAR_SURVEY = createAction<{ surveyId: SurveyRecord['id'] }>('CLEAR_SURVEY');

/** What the LIFO service has taken, until the diary has the test too. */
export interface TakenLifo {
  begunAt: number;
  answers: string;
  answerId: number;
  /** The planned test that is taken with them. By the next try the diary may call it performed. */
  planned?: TestData;
}

const initialState = {
  /** The questionnaire that was left half answered. There is never more than one. */
  surveys: [] as SurveyRecord[],
  takenLifo: null as TakenLifo | null,
};

export const surveysReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(SAVE_SURVEY, (state, { payload }) => ({ ...state, surveys: [payload.survey] }))
    .addCase(LIFO_TAKEN, (state, { payload }) => ({ ...state, takenLifo: payload }))
    .addCase(CLEAR_SURVEY, ({ surveys }, { payload }) => ({
      takenLifo: null,
      surveys: surveys.filter(({ id }) => id !== payload.surveyId),
    }))
    .addMatcher(isReset, resetKeeping(initialState, 'surveys', 'takenLifo')),
);
