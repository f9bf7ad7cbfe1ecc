/*
 * Lists the rows for surveys, their results and the team page. The 'survey' route is opened with
 * three different sets of params: a lifestyle flag, a test id, or a coach product with a date and
 * a number of months. Ids come from the sandbox's demo data where the survey or answer has to
 * exist there.
 */
import { demoEntryIds } from '../../sandbox/diary/demoIds';
import { DEMO_ANSWER } from '../../sandbox/surveys/lifo/demoIds';
import type { TourRow } from '../types';

export const surveys: TourRow[] = [
  {
    name: 'survey-lifestyle',
    edition: 'pelno',
    route: 'survey',
    params: { isLifestyleTest: true },
    shows: 'How often do you train?',
  },
  { name: 'survey-test', edition: 'zenvik', route: 'survey', params: { testId: demoEntryIds.test }, shows: 'Plank' },
  {
    name: 'survey-analysis',
    edition: 'fendra',
    route: 'survey',
    params: { coachProductId: 2008, date: '2027-01-04', months: 3 },
    shows: 'What is your main goal?',
  },
  { name: 'lifo-survey', edition: 'torvane', route: 'lifoSurvey', shows: 'Start survey' },
  { name: 'lifo-country', edition: 'torvane', who: 'new', route: 'lifoSurvey', shows: 'Where are you located?' },
  {
    name: 'lifo-result',
    edition: 'torvane',
    route: 'lifoSurveyResult',
    params: { id: DEMO_ANSWER, test_id: demoEntryIds.lifo, show_tables: true },
    shows: 'How to read your result',
  },
  {
    name: 'lifo-team',
    edition: 'torvane',
    // Imports the page only when called and resolves to the component, not the module.
    component: () => import('../pages/LifoTeamPage').then((m) => m.LifoTeamPage),
    shows: 'Maja',
  },
];
