import { kit } from './rows/kit';
import { shell } from './rows/shell';
import { popups } from './rows/popups';
import { signIn } from './rows/signIn';
import { onboarding } from './rows/onboarding';
import { diary } from './rows/diary';
import { calendar } from './rows/calendar';
import { logging } from './rows/logging';
import { workouts } from './rows/workouts';
import { player } from './rows/player';
import { social } from './rows/social';
import { settings } from './rows/settings';
import { challenges } from './rows/challenges';
import { statistics } from './rows/statistics';
import { gamification } from './rows/gamification';
import { me } from './rows/me';
import { booking } from './rows/booking';
import { gym } from './rows/gym';
import { groups } from './rows/groups';
import { shop } from './rows/shop';
import { coaching } from './rows/coaching';
import { surveys } from './rows/surveys';
import { letters } from './rows/letters';
import type { TourRow } from './types';

/** Plain Node reads this table too, so a row reaches into src/ only by type imports and lazy `import()`. */
export const tour: TourRow[] = [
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
  ...social,
  ...settings,
  ...challenges,
  ...statistics,
  ...gamification,
  ...me,
  ...booking,
  ...gym,
  ...groups,
  ...shop,
  ...coaching,
  ...surveys,
  ...letters,
];
