/*
 * Turns questionnaire answers into a profile with a score and advice for each of six areas. Each
 * area looks at a single question and picks one of two pairs of texts from the table, so an area
 * can be added there without touching the function.
 */
import type { SurveyItem } from '@/api/surveys/records';
import type { HealthProfile } from '@/api/user/records';

/** The question that each area is judged by, and what is said of a low and of a high score. */
const areas: Record<string, [question: number, low: [string, string], high: [string, string]]> = {
  exercise: [
    6101,
    ['There is room for more movement.', 'Start with two walks a week that make you warm.'],
    ['You move a lot.', 'Keep mixing strength and endurance.'],
  ],
  diet: [
    6111,
    ['Your meals come and go.', 'Plan tomorrow’s lunch tonight, and see what it does.'],
    ['You eat at regular times.', 'One more helping of greens a day would do it.'],
  ],
  body: [
    6121,
    ['Your body gets too little rest.', 'Put the phone away half an hour before bed.'],
    ['You sleep well.', 'Go to bed at the same time on weekends, too.'],
  ],
  mental: [
    6122,
    ['Your days are hectic.', 'Take five minutes without a screen after lunch.'],
    ['You have time to breathe.', 'Guard it when work piles up.'],
  ],
  alcohol: [
    6131,
    ['Alcohol takes its share of your week.', 'Try a month of weekends without it.'],
    ['You drink little.', 'Nothing to change here.'],
  ],
  tobacco: [
    6132,
    ['You use tobacco.', 'Ask your coach for help to stop: few things do as much.'],
    ['You use next to no tobacco.', 'The best thing you can do for your health.'],
  ],
};

/** Whatever was left out gets the benefit of the doubt. */
export function healthProfileOf(answers: readonly SurveyItem[]): HealthProfile {
  const categorys = Object.entries(areas).map(([area, [question, low, high]]) => {
    // A missing or empty answer becomes 6, the lowest whole score that gets the high texts.
    const score = Number(answers.find(({ id }) => id === question)?.value || 6);
    // A high score is the good one in every area, also for alcohol and tobacco: 5 gets the low
    // texts and 6 the high ones. An answer that is no number fails the comparison and gets the low
    // ones.
    const [preamble, text] = score > 5 ? high : low;
    return [area, { score, preamble, text }];
  });
  return { categorys: Object.fromEntries(categorys) };
}
