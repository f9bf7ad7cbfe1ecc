import { booking } from './rows/booking';
import { calendar } from './rows/calendar';
import { chain } from './rows/chain';
import { challenges } from './rows/challenges';
import { coaching } from './rows/coaching';
import { diary } from './rows/diary';
import { gamification } from './rows/gamification';
import { groups } from './rows/groups';
import { gym } from './rows/gym';
import { kit } from './rows/kit';
import { letters } from './rows/letters';
import { liveGamification } from './rows/liveGamification';
import { logging } from './rows/logging';
import { look } from './rows/look';
import { me } from './rows/me';
import { media } from './rows/media';
import { onboarding } from './rows/onboarding';
import { player } from './rows/player';
import { popups } from './rows/popups';
import { settings } from './rows/settings';
import { shell } from './rows/shell';
import { shop } from './rows/shop';
import { signIn } from './rows/signIn';
import { social } from './rows/social';
import { statistics } from './rows/statistics';
import { store } from './rows/store';
import { studio } from './rows/studio';
import { surveys } from './rows/surveys';
import { workouts } from './rows/workouts';
import type { TourRow } from './types';

/** Plain Node reads this table too, so a row reaches into src/ only by type imports and lazy `import()`. */
export const tour: TourRow[] = [
  ...look,
  ...kit,
  ...shell,
  ...popups,
  ...signIn,
  ...onboarding,
  ...diary,
  ...calendar,
  ...logging,
  ...workouts,
  ...player,
  ...media,
  ...social,
  ...settings,
  ...challenges,
  ...statistics,
  ...gamification,
  ...liveGamification,
  ...me,
  ...booking,
  ...studio,
  ...gym,
  ...chain,
  ...groups,
  ...shop,
  ...store,
  ...coaching,
  ...surveys,
  ...letters,
];
