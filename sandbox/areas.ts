import { bookingArea } from './booking/area';
import { chainBookingArea } from './booking/chain/area';
import { challengesArea } from './challenges/area';
import { coachingArea } from './coaching/area';
import type { Area } from './core/area';
import { diaryArea } from './diary/area';
import { gamificationArea } from './gamification/area';
import { groupsArea } from './groups/area';
import { gymArea } from './gym/area';
import { gymChainArea } from './gym/chain';
import { inboxArea } from './inbox/area';
import { lettersArea } from './letters/area';
import { loggingArea } from './logging/area';
import { torvaneArea } from './logging/torvane';
import { meArea } from './me/area';
import { connectionsArea } from './me/imports';
import { mediaArea } from './media/area';
import { videosArea } from './media/videos';
import { newsArea } from './news/area';
import { onboardingArea } from './onboarding/area';
import { questionnaireArea } from './onboarding/questionnaire';
import { settingsArea } from './settings/area';
import { codesArea } from './settings/codes';
import { shopArea } from './shop/area';
import { signInArea } from './signIn/area';
import { socialArea } from './social/area';
import { statisticsArea } from './statistics/area';
import { studioArea } from './studio/area';
import { surveysArea } from './surveys/area';
import { userArea } from './user/area';
import { webArea } from './web/area';
import { workoutsArea } from './workouts/area';

/** In the order of seeding: an area's demo data may build on that of the ones before it. */
export const areas: readonly Area[] = [
  // What the others stand on.
  mediaArea,
  userArea,
  signInArea,
  webArea,
  questionnaireArea,
  // The member's own.
  settingsArea,
  gymChainArea,
  chainBookingArea,
  codesArea,
  gamificationArea,
  connectionsArea,
  statisticsArea,
  onboardingArea,
  // The member's training.
  loggingArea,
  diaryArea,
  meArea,
  torvaneArea,
  videosArea,
  workoutsArea,
  shopArea,
  coachingArea,
  surveysArea,
  lettersArea,
  // The other members, and whom they meet.
  inboxArea,
  socialArea,
  groupsArea,
  challengesArea,
  bookingArea,
  studioArea,
  gymArea,
  newsArea,
];
