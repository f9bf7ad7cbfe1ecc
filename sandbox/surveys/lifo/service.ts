/*
 * Gives out the LIFO questionnaire over GraphQL, stores a member's ranks and adds them up into
 * scores. Ids are calculated from a statement's index and a style, and survey, check and scoring
 * all use the same formulas, so a stored rank needs no more than its option's id. Statements 0 to
 * 8 make up the favorable scores and 9 to 17 the unfavorable ones. Scores are worked out on
 * reading, never stored.
 */
import type { LifoScoreDetails, LifoScores, UserAnswerInput } from '@/api/surveys/lifo';
import type { GraphqlContext, GraphqlPart } from '../../core/area';
import { type Db, nextId, now } from '../../core/db';
import { en } from './en';
import { hr } from './hr';
import { sv } from './sv';

export type Style = keyof LifoScores;
/**
 * Option id to rank. Answers that pass isComplete have the ranks 1 to 4 in each statement.
 */
export type Ranks = Record<number, number>;

interface Answer {
  id: number;
  userId: number;
  groupId: number | null;
  timestamp: string;
  /** By the option's id. */
  ranks: Ranks;
}

/**
 * seedLifo creates this list, so it has to run before anything is saved or looked up.
 */
declare module '../../core/db' {
  interface Db {
    lifoAnswers: Answer[];
  }
}

/**
 * The translations need the same statements in the same order as the English one: ids come from
 * the index, and isComplete counts by the English list.
 */
const languages: Partial<Record<string, typeof en>> = { en, sv, hr };
/**
 * The position is the last digit of an option's id. Another order here would make stored ranks
 * count for other styles.
 */
export const styles: readonly Style[] = ['SG', 'CT', 'CH', 'AD'];

const questionId = (index: number) => 101 + index;
/**
 * Index 2 is question 103, and its option for CH is 1032.
 */
export const optionId = (index: number, style: Style) => questionId(index) * 10 + styles.indexOf(style);
/** Each statement has its endings in another order, so that no style is always the first. */
const orderOf = (index: number) => styles.map((_, place) => styles[(place * (index % 2 ? 3 : 1) + index) % 4] as Style);

/**
 * An unknown language falls back to English. An option's id follows its style and not its place:
 * the second statement shows CT, SG, AD and CH as 1 to 4, with the ids 1021, 1020, 1023 and 1022.
 */
function surveyIn(locale = 'en') {
  const { title, statements } = languages[locale] ?? en;
  return {
    id: 100,
    key: 'lifo',
    details: title,
    questions: statements.map((statement, index) => ({
      id: questionId(index),
      text: statement.text,
      options: orderOf(index).map((style, place) => ({
        id: optionId(index, style),
        no: place + 1,
        text: statement[style],
      })),
    })),
  };
}

/** The ranks that these statements gave each style, added up. */
const scoresOf = (ranks: Ranks, first: number, count: number) =>
  Object.fromEntries(
    styles.map((style) => {
      // An option without a rank counts as 0. With first 9 and count 3 this reads questions 110 to
      // 112.
      const given = Array.from({ length: count }, (_, index) => ranks[optionId(first + index, style)] ?? 0);
      return [style, given.reduce((sum, rank) => sum + rank, 0)];
    }),
  ) as unknown as LifoScores;

/**
 * Splits nine statements into three runs of three, so the parts add up to the score of the whole
 * half.
 */
const detailsOf = (ranks: Ranks, first: number): LifoScoreDetails => ({
  avsikt: scoresOf(ranks, first, 3),
  beteende: scoresOf(ranks, first + 3, 3),
  effekt: scoresOf(ranks, first + 6, 3),
});

const present = ({ id, groupId, timestamp, ranks }: Answer) => ({
  group_id: groupId,
  survey_answer_id: id,
  timestamp,
  result: {
    favorable: scoresOf(ranks, 0, 9),
    unfavorable: scoresOf(ranks, 9, 9),
    favorableDetails: detailsOf(ranks, 0),
    unfavorableDetails: detailsOf(ranks, 9),
  },
});

/** Every statement with all four ranks, each given once. */
function isComplete(answers: UserAnswerInput['answers']): boolean {
  return en.statements.every((_, index) => {
    // An unanswered statement gives an empty list, which fails the check below.
    const options = answers.find(({ question_id }) => question_id === questionId(index))?.options ?? [];
    // All four options must be there, and the values must then be exactly 1 to 4. So 1, 2, 2, 4
    // fails, as does a null or a fifth option.
    const known = styles.every((style) => options.some(({ option_id }) => option_id === optionId(index, style)));
    return (
      known &&
      options
        .map(({ value }) => value)
        .sort()
        .join() === '1,2,3,4'
    );
  });
}

/** Gives the id of the answers. */
export function addLifoAnswer(db: Db, userId: number, groupId: number | null, ranks: Ranks, id = nextId(db)): number {
  // The id can be passed in so that seeded answers get a fixed one that a diary entry can point
  // to.
  db.lifoAnswers.push({ id, userId, groupId, timestamp: now(db).toISOString(), ranks });
  return id;
}

export const lifoGraphql: GraphqlPart = {
  typeDefs: `
  type LifoOption { id: Int! no: Int! text: String! }
  type LifoQuestion { id: Int! text: String! options: [LifoOption!]! }
  type LifoSurvey { id: Int! key: String! details: String! questions: [LifoQuestion!]! }
  type LifoScores { SG: Int! CT: Int! CH: Int! AD: Int! }
  type LifoScoreDetails { avsikt: LifoScores! beteende: LifoScores! effekt: LifoScores! }
  type LifoResult {
    favorable: LifoScores!
    unfavorable: LifoScores!
    favorableDetails: LifoScoreDetails!
    unfavorableDetails: LifoScoreDetails!
  }
  type UserSurveyAnswer { group_id: Int survey_answer_id: Int! timestamp: String! result: LifoResult }
  type SavedAnswers { survey_answer_id: Int status: String! error: String }
  input OptionAnswerInput { option_id: Int! value: Int }
  input QuestionAnswerInput { question_id: Int! options: [OptionAnswerInput!]! }
  input UserAnswerInput { user_id: Int! survey_key: String! group_id: Int answers: [QuestionAnswerInput!]! }
  extend type Query {
    survey(surveyKey: String!, locale: String): LifoSurvey
    userSurveyAnswer(surveyAnswerId: Int!): UserSurveyAnswer
  }
  extend type Mutation { saveAnswers(userAnswer: UserAnswerInput!): SavedAnswers! }
`,
  resolvers: {
    Query: {
      survey: (_: unknown, { surveyKey, locale }: { surveyKey: string; locale?: string }) =>
        surveyKey === 'lifo' ? surveyIn(locale) : null,

      userSurveyAnswer(_: unknown, { surveyAnswerId }: { surveyAnswerId: number }, { db, me }: GraphqlContext) {
        // The owner is part of the search, so another member's answer gives null just like an id
        // that does not exist.
        const answer = db.lifoAnswers.find(({ id, userId }) => id === surveyAnswerId && userId === me.user.id);
        return answer ? present(answer) : null;
      },
    },
    Mutation: {
      saveAnswers(_: unknown, { userAnswer }: { userAnswer: UserAnswerInput }, { db, me }: GraphqlContext) {
        const { user_id, survey_key, group_id, answers } = userAnswer;
        // Errors are returned as a status in the normal result, and nothing is stored in that
        // case.
        if (user_id !== me.user.id) return { status: 'ERROR', error: 'The answers are of another member' };
        if (survey_key !== 'lifo' || !isComplete(answers))
          return { status: 'ERROR', error: 'The answers are incomplete' };
        const options = answers.flatMap((answer) => answer.options);
        // The questions can be dropped here because an option's id already contains its
        // question's: 1032 belongs to 103.
        const ranks = Object.fromEntries(options.map(({ option_id, value }) => [option_id, value ?? 0]));
        return { status: 'OK', survey_answer_id: addLifoAnswer(db, me.user.id, group_id, ranks) };
      },
    },
  },
};
