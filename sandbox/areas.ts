import { accountArea } from './account/area';
import { authArea } from './auth/area';
import { bookingArea } from './booking/area';
import { catalogueArea } from './catalogue/area';
import { chainArea } from './chain/area';
import { chainBookingArea } from './chain/bookingArea';
import { challengesArea } from './challenges/area';
import { coachingArea } from './coaching/area';
import { codesArea } from './codes/area';
import type { Area } from './core/area';
import { diaryArea } from './diary/area';
import { gamificationArea } from './gamification/area';
import { gymArea } from './gym/area';
import { importsArea } from './imports/area';
import { inboxArea } from './inbox/area';
import { lettersArea } from './letters/area';
import { meArea } from './me/area';
import { mediaArea } from './media/area';
import { membersArea } from './members/area';
import { newsArea } from './news/area';
import { onboardingArea } from './onboarding/area';
import { questionnaireArea } from './questionnaire/area';
import { shopArea } from './shop/area';
import { socialArea } from './social/area';
import { statisticsArea } from './statistics/area';
import { studioArea } from './studio/area';
import { surveysArea } from './surveys/area';
import { torvaneArea } from './torvane/area';
import { videoArea } from './video/area';
import { webArea } from './web/area';
import { workoutsArea } from './workouts/area';

/** In the order of seeding: an area's demo data may build on that of the ones before it. */
export const areas: readonly Area[] = [
  // What the others stand on.
  mediaArea,
  membersArea,
  authArea,
  webArea,
  questionnaireArea,
  // The member's own.
  accountArea,
  chainArea,
  chainBookingArea,
  codesArea,
  gamificationArea,
  importsArea,
  statisticsArea,
  onboardingArea,
  // The member's training.
  catalogueArea,
  diaryArea,
  meArea,
  torvaneArea,
  videoArea,
  workoutsArea,
  shopArea,
  coachingArea,
  surveysArea,
  lettersArea,
  // The other members, and whom they meet.
  inboxArea,
  socialArea,
  challengesArea,
  bookingArea,
  studioArea,
  gymArea,
  newsArea,
];
