import { type Db, day } from '../../core/db';
import { demoEntryIds } from '../../diary/demoIds';
import { demoCoachInfo } from '../../diary/demoWeek';
import { addEntry } from '../../diary/entries';
import { photoOf } from '../../media/addresses';
import { DEMO_ID } from '../../user/members';
import { DEMO_ANSWER } from './demoIds';
import { addLifoAnswer, optionId, type Ranks, type Style, styles } from './service';

const GROUP = 12;

/** Nobody is the same in every situation: each nine statements swap the member's favourites in this way. */
const swaps = [0, 0, 1, 0, 1, 2, 1, 0, 2];

const rankedBy = (favorable: readonly Style[], unfavorable: readonly Style[]): Ranks =>
  Object.fromEntries(
    [favorable, unfavorable].flatMap((order, half) =>
      swaps.flatMap((swap, index) =>
        styles.map((style) => [optionId(half * 9 + index, style), 4 - (order.indexOf(style) ^ swap)]),
      ),
    ),
  );

/** A test that the demo member did with a group a while ago, and the next one. */
export function seedLifo(db: Db): void {
  db.lifoAnswers = [];
  const ranks = rankedBy(['SG', 'AD', 'CH', 'CT'], ['CH', 'SG', 'CT', 'AD']);
  addLifoAnswer(db, DEMO_ID, GROUP, ranks, DEMO_ANSWER);
  const test = {
    header_url: photoOf('lifo', 'outdoors'),
    type: 'lifo',
    lifo_group_id: GROUP,
    lifo_result_table: true,
    lifo_indicators: true,
  } as const;
  addEntry(db, DEMO_ID, 'test', {
    ...test,
    id: demoEntryIds.lifo,
    date: day(db, -45),
    title: 'Team day',
    lifo_id: DEMO_ANSWER,
  });
  addEntry(db, DEMO_ID, 'test', {
    ...test,
    id: demoEntryIds.plannedLifo,
    date: day(db, 1),
    title: 'How do you work with others?',
    status: 'planned',
    coachinfo: demoCoachInfo,
    coach_instruction: 'Fill this in before we meet as a group.',
  });
}
