/*
 * Holds the three GraphQL operations of the LIFO survey: reading the questions, saving the
 * member's ranking and reading the scores. Each document is typed with its reply and variables and
 * has a matching shape for the reply. A save may return a `survey_answer_id`, and the query for
 * the scores takes such an id. The service returns only the fields that a document selects, so a
 * new field has to be added there as well as to the interface.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { listOf, maybe, number, type Shape } from '../shape';
import type { RankedStatement, SurveyItem } from './records';

// The LIFO survey has a service of its own, the client "lifo".

/** Of the four styles: supporting giving, controlling taking, conserving holding, adapting dealing. Each from 9 to 36. */
export interface LifoScores {
  SG: number;
  CT: number;
  CH: number;
  AD: number;
}

/** What the scores are made of: intention, behaviour and effect. */
export interface LifoScoreDetails {
  avsikt: LifoScores;
  beteende: LifoScores;
  effekt: LifoScores;
}

export interface LifoResult {
  favorable: LifoScores;
  /** Under stress, or in a conflict. */
  unfavorable: LifoScores;
  favorableDetails: LifoScoreDetails;
  unfavorableDetails: LifoScoreDetails;
}

export interface LifoSurveyRecord {
  id: number;
  key: string;
  details?: string;
  questions: { id: number; text: string; options: RankedStatement[] }[];
}

interface LifoSurveyReply {
  survey: LifoSurveyRecord;
}

export const lifoSurveyShape: Shape<LifoSurveyReply> = {
  survey: {
    id: 'id',
    key: 'text',
    details: maybe('text'),
    questions: listOf({ id: 'id', text: 'text', options: listOf({ id: 'id', text: 'text' }) }),
  },
};

/**
 * The query lets `locale` be null, but the type of its variables does not, so typed callers have
 * to name one.
 */
export const GET_LIFO_SURVEY: TypedDocumentNode<LifoSurveyReply, { surveyKey: string; locale: string }> = gql`
  query ($surveyKey: String!, $locale: String) {
    survey(surveyKey: $surveyKey, locale: $locale) { id key details questions { id text options { id no text } } }
  }
`;

/**
 * Reused for all eight sets of scores in a result: the favorable and unfavorable totals, and three
 * details of each. No score is wrapped in `maybe`.
 */
const scoresShape: Shape<LifoScores> = { SG: number, CT: number, CH: number, AD: number };
const detailsShape: Shape<LifoScoreDetails> = { avsikt: scoresShape, beteende: scoresShape, effekt: scoresShape };

interface LifoAnswerReply {
  userSurveyAnswer: { result: LifoResult };
}

export const lifoAnswerShape: Shape<LifoAnswerReply> = {
  userSurveyAnswer: {
    result: {
      favorable: scoresShape,
      unfavorable: scoresShape,
      favorableDetails: detailsShape,
      unfavorableDetails: detailsShape,
    },
  },
};

/**
 * Plain strings that are set into the query text before `gql` parses it. GraphQL wants nested
 * objects selected down to their single fields, so `details` repeats this selection three times.
 */
const scores = '{ SG CT CH AD }';
const details = `{ avsikt ${scores} beteende ${scores} effekt ${scores} }`;

export const GET_LIFO_ANSWER: TypedDocumentNode<LifoAnswerReply, { surveyAnswerId: number }> = gql`
  query ($surveyAnswerId: Int!) {
    userSurveyAnswer(surveyAnswerId: $surveyAnswerId) {
      group_id
      survey_answer_id
      timestamp
      result {
        favorable ${scores}
        unfavorable ${scores}
        favorableDetails ${details}
        unfavorableDetails ${details}
      }
    }
  }
`;

/** An option's `value` is its rank: 4 for "most like me", 1 for "least". */
export interface UserAnswerInput {
  user_id: number;
  survey_key: string;
  group_id: number | null;
  /**
   * One entry for each question, holding its options with their ranks. Four statements ranked 4,
   * 3, 2 and 1 make four options under one `question_id`. The value may be null, as in `Ranks`,
   * for a statement without a rank.
   */
  answers: { question_id: SurveyItem['id']; options: { option_id: RankedStatement['id']; value: number | null }[] }[];
}

export interface SavedAnswers {
  /**
   * May be missing, so check it before using it as `surveyAnswerId`, which the query for the
   * scores declares as required.
   */
  survey_answer_id?: number;
  /** "OK" when they were taken. */
  status: string;
}

interface SavedAnswersReply {
  saveAnswers: SavedAnswers;
}

export const savedAnswersShape: Shape<SavedAnswersReply> = {
  saveAnswers: { survey_answer_id: maybe(number), status: 'text' },
};

export const SAVE_LIFO_ANSWERS: TypedDocumentNode<SavedAnswersReply, { answers: UserAnswerInput }> = gql`
  mutation ($answers: UserAnswerInput!) {
    saveAnswers(userAnswer: $answers) { survey_answer_id status error }
  }
`;
