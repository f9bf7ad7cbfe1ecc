import type { Db } from '../core/db';
import type { Member } from '../user/members';
import { earn } from './live/points';
import { tell } from './live/sockets';
import { advancePaths } from './missions';
import { advanceStreaks } from './streaks';

/** What a workout brings on the gamification platform, once it is in the diary as done. */
export function workoutLogged(db: Db, me: Member): void {
  earn(db, me, 'Logged a workout', 20);
  for (const event of [...advancePaths({ db, me }), ...advanceStreaks({ db, me })]) tell(db, me, event);
}
