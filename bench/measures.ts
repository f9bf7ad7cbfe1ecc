import type { Measure } from './measure';
import { countdownEvents } from './measures/countdown';
import { feedGrowth } from './measures/feed';
import { heapGrowth } from './measures/heap';
import { diaryScripts, diaryStart, signedOutStart } from './measures/start';
import { tickGrowth } from './measures/tick';

export const measures: Measure[] = [
  {
    name: 'start',
    title: 'Cold start to the start screen, against the empty app',
    limit: 2.5,
    unit: 'times',
    take: signedOutStart,
  },
  {
    name: 'diary',
    title: 'Cold start to the saved diary, network stalled, against the empty app',
    limit: 3.3,
    unit: 'times',
    take: diaryStart,
  },
  { name: 'scripts', title: 'JavaScript fetched up to that diary, gzip', limit: 600, unit: 'KB', take: diaryScripts },
  { name: 'tick', title: 'Ticking a set among 200, against among 10', limit: 1.5, unit: 'times', take: tickGrowth },
  { name: 'feed', title: 'Elements in a feed of 1,000, against one of 20', limit: 2, unit: 'times', take: feedGrowth },
  {
    name: 'countdown',
    title: 'Storage writes and redraws outside a running timer',
    limit: 0,
    unit: 'events',
    take: countdownEvents,
  },
  { name: 'heap', title: 'Heap after 50 workouts, against after 5', limit: 1.2, unit: 'times', take: heapGrowth },
];
