import type { SurveyRecord } from '@/api/surveys/records';
import { CLEAR_SURVEY, SAVE_SURVEY } from './reducer';

/** Keeps the answers so far, in place of those of any other questionnaire. */
export const saveSurvey = (survey: SurveyRecord) => SAVE_SURVEY({ survey });

export const clearSurvey = (surveyId: SurveyRecord['id']) => CLEAR_SURVEY({ surveyId });
