import { strings } from '@/i18n/strings';
import { isRecord, parseJson } from '@/lib/records';

/** By question, the position of the chosen option: -1 for none, undefined for a question that was passed over. */
export type Answers = readonly (number | undefined)[];

/** The edition's texts carry the codes, in the same order in every language. */
export function chainQuestions() {
  const options = strings('start.onboarding.options');
  return strings('start.onboarding.questions').map(([code, text], index) => ({
    code,
    text,
    options: (options[index] ?? []).map(([code, label]) => ({ code, label })),
  }));
}

export function readSurveyResult(text: string): Answers {
  const parsed = parseJson(text);
  const stored = Array.isArray(parsed) ? parsed.filter(isRecord) : [];
  return chainQuestions().map(({ code, options }) => {
    const entry = stored.find(({ question }) => question === code);
    return entry && options.findIndex((option) => option.code === entry.answer);
  });
}

export const writeSurveyResult = (answers: Answers): string =>
  JSON.stringify(
    chainQuestions().flatMap(({ code, options }, index) => {
      const answer = answers[index];
      return answer === undefined ? [] : { question: code, answer: options[answer]?.code ?? 'NO_ANSWER' };
    }),
  );
