import type { ScreenRoute } from '@/navigation/types';
import { booking } from './booking';
import { calendar } from './calendar';
import { challenges } from './challenges';
import { coaching } from './coaching';
import { diary } from './diary';
import { gamification } from './gamification';
import { groups } from './groups';
import { gym } from './gym';
import { inbox } from './inbox';
import { letters } from './letters';
import { logging } from './logging';
import { me } from './me';
import { media } from './media';
import { news } from './news';
import { onboarding } from './onboarding';
import { player } from './player';
import { popups } from './popups';
import { settings } from './settings';
import { shell } from './shell';
import { shop } from './shop';
import { signIn } from './signIn';
import { social } from './social';
import { statistics } from './statistics';
import { studio } from './studio';
import { surveys } from './surveys';
import { workouts } from './workouts';

/** Every screen of the app, by name. */
export const screens = {
  ...shell.screens,
  ...popups.screens,
  ...signIn.screens,
  ...onboarding.screens,
  ...diary.screens,
  ...calendar.screens,
  ...logging.screens,
  ...workouts.screens,
  ...player.screens,
  ...media.screens,
  ...social.screens,
  ...settings.screens,
  ...challenges.screens,
  ...statistics.screens,
  ...gamification.screens,
  ...me.screens,
  ...booking.screens,
  ...studio.screens,
  ...gym.screens,
  ...news.screens,
  ...groups.screens,
  ...inbox.screens,
  ...shop.screens,
  ...coaching.screens,
  ...surveys.screens,
  ...letters.screens,
};

export type ScreenName = keyof typeof screens;

/** The screen that a route shows unless its stack says otherwise. */
export const usualScreens: Record<ScreenRoute, ScreenName> = {
  ...shell.routes,
  ...popups.routes,
  ...signIn.routes,
  ...onboarding.routes,
  ...diary.routes,
  ...calendar.routes,
  ...logging.routes,
  ...workouts.routes,
  ...player.routes,
  ...media.routes,
  ...social.routes,
  ...settings.routes,
  ...challenges.routes,
  ...statistics.routes,
  ...gamification.routes,
  ...me.routes,
  ...booking.routes,
  ...studio.routes,
  ...gym.routes,
  ...news.routes,
  ...groups.routes,
  ...inbox.routes,
  ...shop.routes,
  ...coaching.routes,
  ...surveys.routes,
  ...letters.routes,
};

/** What each screen opens inside its own stack. */
export const leadsTo: Partial<Record<ScreenName, readonly ScreenRoute[]>> = {
  ...shell.leadsTo,
  ...popups.leadsTo,
  ...signIn.leadsTo,
  ...onboarding.leadsTo,
  ...diary.leadsTo,
  ...calendar.leadsTo,
  ...logging.leadsTo,
  ...workouts.leadsTo,
  ...player.leadsTo,
  ...media.leadsTo,
  ...social.leadsTo,
  ...settings.leadsTo,
  ...challenges.leadsTo,
  ...statistics.leadsTo,
  ...gamification.leadsTo,
  ...me.leadsTo,
  ...booking.leadsTo,
  ...studio.leadsTo,
  ...gym.leadsTo,
  ...news.leadsTo,
  ...groups.leadsTo,
  ...inbox.leadsTo,
  ...shop.leadsTo,
  ...coaching.leadsTo,
  ...surveys.leadsTo,
  ...letters.leadsTo,
};
