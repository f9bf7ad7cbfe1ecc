import type { Ranks, SurveyItem, SurveyRecord } from '@/api/surveys/records';
import { numberOf } from '@/lib/numbers';
import { textOf } from '@/lib/text';

/** Where a slider stands until it is moved, and what is sent of it then. */
export const MIDDLE = 5;

/** What its kind of question starts with, when the service sent nothing that it can show. */
function firstValue({ type, value }: SurveyItem): Pick<SurveyItem, 'value'> {
  return { value: type === 'multiple_choice' && !Array.isArray(value) ? [] : value };
}

/** The form's own copy, with its questions numbered. The record that it was opened with stays as it is. */
export function startSurvey(survey: SurveyRecord): SurveyRecord {
  const questions = survey.values.filter(({ type }) => type !== 'title');
  const values = survey.values.map((item) =>
    item.type === 'title' ? item : { ...item, ...firstValue(item), number: questions.indexOf(item) + 1 },
  );
  return { ...survey, values };
}

/** What a number field keeps of what was typed: digits and one point, for which a comma may stand. */
export function keepNumber(typed: string): string {
  const [whole = '', ...decimals] = typed
    .replaceAll(',', '.')
    .replace(/[^\d.]/g, '')
    .split('.');
  return decimals.length > 0 ? `${whole}.${decimals[0]}` : whole;
}

/** Ranks count once every statement has one, and a slider once it was moved or sent. */
export function isAnswered({ type, value, answers = {} }: SurveyItem): boolean {
  if (type === 'range') return numberOf(value) !== undefined;
  const ranks = Object.values(answers);
  return type === 'lifo' ? ranks.length > 0 && !ranks.includes(null) : [value ?? ''].flat().join('') !== '';
}

const hasNumber = ({ value }: SurveyItem) => /\d/.test(textOf(value));

/** The answers as they are sent. A test leaves out what was not measured. */
export function finishSurvey(survey: SurveyRecord): SurveyRecord {
  const values = survey.values.map((item) => {
    if (item.type === 'range' && !isAnswered(item)) return { ...item, value: MIDDLE };
    return item.type === 'value' && !hasNumber(item) ? { ...item, value: '' } : item;
  });
  return {
    ...survey,
    values: survey.type === 'test' ? values.filter(({ type, value }) => type !== 'value' || value !== '') : values,
  };
}

/** Questions and measured values are numbered apart. */
const answerOf = ({ values }: SurveyRecord, { id, type }: SurveyItem): Pick<SurveyItem, 'value' | 'answers'> => {
  const { value = '', answers } = values.find((item) => item.id === id && item.type === type) ?? {};
  return { value, answers };
};

/** The sent answers that were changed here, laid over the test as it is stored: another phone may have given others. */
export function withLatestAnswers(opened: SurveyRecord, sent: SurveyRecord, stored: SurveyRecord): SurveyRecord {
  const first = finishSurvey(startSurvey(opened));
  const latest = startSurvey(stored);
  const values = latest.values.map((item) => {
    const answer = answerOf(sent, item);
    return JSON.stringify(answer) === JSON.stringify(answerOf(first, item)) ? item : { ...item, ...answer };
  });
  return finishSurvey({ ...latest, values });
}

/** Gives a statement a rank, which no other keeps then. */
export const giveRank = (ranks: Ranks, statement: number | string, rank: number): Ranks => ({
  ...Object.fromEntries(Object.entries(ranks).map(([id, held]) => [id, held === rank ? null : held])),
  [statement]: rank,
});
