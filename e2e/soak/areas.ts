/*
 * Gathers the areas' records into one list and flattens it into three arrays: the saves to try,
 * the requests whose failure an alert tells of, and the requests that may leave a spinner.
 * Importing a record is not enough, for only what stands in the list reaches the exports.
 */
import type { AreaSoak } from './area';
import { booking } from './areas/booking';
import { chain } from './areas/booking.chain';
import { challenges } from './areas/challenges';
import { coaching } from './areas/coaching';
import { diary } from './areas/diary';
import { gamification } from './areas/gamification';
import { liveGamification } from './areas/gamification.live';
import { groups } from './areas/groups';
import { gym } from './areas/gym';
import { inbox } from './areas/inbox';
import { letters } from './areas/letters';
import { logging } from './areas/logging';
import { me } from './areas/me';
import { media } from './areas/media';
import { onboarding } from './areas/onboarding';
import { player } from './areas/player';
import { popups } from './areas/popups';
import { settings } from './areas/settings';
import { shop } from './areas/shop';
import { signIn } from './areas/signIn';
import { social } from './areas/social';
import { statistics } from './areas/statistics';
import { studio } from './areas/studio';
import { surveys } from './areas/surveys';
import { workouts } from './areas/workouts';

/**
 * The order here is the order of the saves, as flatMap keeps it.
 */
const areas: AreaSoak[] = [
  signIn,
  onboarding,
  diary,
  logging,
  workouts,
  player,
  media,
  popups,
  social,
  settings,
  challenges,
  statistics,
  gamification,
  liveGamification,
  me,
  booking,
  chain,
  studio,
  gym,
  groups,
  inbox,
  shop,
  coaching,
  surveys,
  letters,
];

/**
 * An area without saves, such as popups, adds nothing, whereas a bare undefined would stay in the
 * result as an element.
 */
export const saves = areas.flatMap((area) => area.saves ?? []);
/**
 * The merged patterns no longer tell which area they came from.
 */
export const loud = areas.flatMap((area) => area.loud ?? []);
/**
 * Only media gives a pattern, so this holds one.
 */
export const spinning = areas.flatMap((area) => area.spinning ?? []);
