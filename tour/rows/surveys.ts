import { demoEntryIds } from '../../sandbox/diary/demoIds';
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
];
