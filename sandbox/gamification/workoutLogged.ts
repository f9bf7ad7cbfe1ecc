import type { Db } from '../core/db';
import type { Member } from '../members/members';
import { earn } from './live/points';

/** What a workout brings on the gamification platform, once it is in the diary as done. */
export function workoutLogged(db: Db, me: Member): void {
  earn(db, me, 'Logged a workout', 20);
}
