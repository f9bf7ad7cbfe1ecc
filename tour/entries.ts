/*
 * Gathers the rows of the areas into one table and flattens it into the single list `tour`. An
 * area with rows in two modules joins them here, in the order in which they are spread. The tests
 * beside this table require row names to be unique across all areas, and want the rows to reach
 * every registered screen that is not excepted there.
 */
import { booking } from './rows/booking';
import { chain } from './rows/booking.chain';
import { calendar } from './rows/calendar';
import { challenges } from './rows/challenges';
import { coaching } from './rows/coaching';
import { diary } from './rows/diary';
import { gamification } from './rows/gamification';
import { liveGamification } from './rows/gamification.live';
import { groups } from './rows/groups';
import { gym } from './rows/gym';
import { inbox } from './rows/inbox';
import { kit } from './rows/kit';
import { look } from './rows/kit.look';
import { letters } from './rows/letters';
import { logging } from './rows/logging';
import { me } from './rows/me';
import { media } from './rows/media';
import { onboarding } from './rows/onboarding';
import { player } from './rows/player';
import { popups } from './rows/popups';
import { settings } from './rows/settings';
import { shell } from './rows/shell';
import { shop } from './rows/shop';
import { store } from './rows/shop.store';
import { signIn } from './rows/signIn';
import { social } from './rows/social';
import { statistics } from './rows/statistics';
import { studio } from './rows/studio';
import { surveys } from './rows/surveys';
import { workouts } from './rows/workouts';
import type { TourRow } from './types';

/** By area. Plain Node reads this table too, so a row reaches into src/ only by type imports and lazy `import()`. */
export const tourByArea: Record<string, TourRow[]> = {
  kit: [...look, ...kit],
  shell,
  popups,
  signIn,
  onboarding,
  diary,
  calendar,
  logging,
  workouts,
  player,
  media,
  social,
  settings,
  challenges,
  statistics,
  gamification: [...gamification, ...liveGamification],
  me,
  booking: [...booking, ...chain],
  studio,
  gym,
  groups,
  inbox,
  shop: [...shop, ...store],
  coaching,
  surveys,
  letters,
};

/**
 * `Object.values` follows the order in which the keys are written, so `kit` comes first and
 * `letters` last. `flat` removes one level: areas of 3 and 2 rows become one list of 5.
 */
export const tour = Object.values(tourByArea).flat();
