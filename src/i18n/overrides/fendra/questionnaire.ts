import type { EditionTexts } from '../EditionTexts';

/** The codes are stored with the member and chosen by position, so their order is the same in every language. */
const codes = [
  ['WHAT', ['MOBILITY', 'CARDIO', 'STRENGTH', 'GROUP', 'FOCUS', 'OTHER']],
  ['WHY', ['WEIGHT', 'SHAPE', 'WELLBEING', 'HEALTH', 'REHAB', 'PERFORMANCE', 'NONE']],
  ['FREQUENCY', ['HIGH', 'WEEKLY', 'MONTHLY', 'LOW']],
  ['EXPERIENCE', ['BEGINNER', 'INTERMEDIATE', 'EXPERIENCED']],
] as const;

type Wording = {
  no_answer: string;
  summary: string;
  questions: Record<(typeof codes)[number][0], string>;
  options: Record<(typeof codes)[number][1][number], string>;
};

/** Lays one language's wording out as the pairs of code and text that the question pages read. */
export const questionnaire = (wording: Wording): EditionTexts['start']['onboarding'] => ({
  ...wording,
  questions: codes.map(([question]) => [question, wording.questions[question]]),
  options: codes.map(([, options]) => options.map((option) => [option, wording.options[option]])),
});
