/*
 * Merges the route declarations of the separate areas into one table and derives the route names
 * from its keys. In `Routes` each key stands for itself, except for three that are set after the
 * spread, since the later value wins. ReactNavigationActions makes an opener for each key of
 * `Routes`, so a newly declared route gets one without further work.
 */
import { bookingRoutes } from './params/booking';
import { calendarRoutes } from './params/calendar';
import { challengesRoutes } from './params/challenges';
import { coachingRoutes } from './params/coaching';
import { diaryRoutes } from './params/diary';
import { gamificationRoutes } from './params/gamification';
import { groupsRoutes } from './params/groups';
import { gymRoutes } from './params/gym';
import { inboxRoutes } from './params/inbox';
import { lettersRoutes } from './params/letters';
import { loggingRoutes } from './params/logging';
import { meRoutes } from './params/me';
import { mediaRoutes } from './params/media';
import { newsRoutes } from './params/news';
import { onboardingRoutes } from './params/onboarding';
import { playerRoutes } from './params/player';
import { popupsRoutes } from './params/popups';
import { settingsRoutes } from './params/settings';
import { navigatorRoutes, shellRoutes } from './params/shell';
import { shopRoutes } from './params/shop';
import { signInRoutes } from './params/signIn';
import { socialRoutes } from './params/social';
import { statisticsRoutes } from './params/statistics';
import { studioRoutes } from './params/studio';
import { surveysRoutes } from './params/surveys';
import { workoutsRoutes } from './params/workouts';

/**
 * Keys have to be unique across the areas: of two equal ones the later spread wins, without an
 * error.
 */
export const declaredRoutes = {
  ...navigatorRoutes,
  ...shellRoutes,
  ...popupsRoutes,
  ...signInRoutes,
  ...onboardingRoutes,
  ...diaryRoutes,
  ...calendarRoutes,
  ...loggingRoutes,
  ...workoutsRoutes,
  ...playerRoutes,
  ...mediaRoutes,
  ...socialRoutes,
  ...settingsRoutes,
  ...challengesRoutes,
  ...statisticsRoutes,
  ...gamificationRoutes,
  ...meRoutes,
  ...bookingRoutes,
  ...studioRoutes,
  ...gymRoutes,
  ...newsRoutes,
  ...groupsRoutes,
  ...inboxRoutes,
  ...shopRoutes,
  ...coachingRoutes,
  ...surveysRoutes,
  ...lettersRoutes,
};

/**
 * Object.fromEntries forgets the literal keys, so the cast brings them back: the value under
 * `chat` has the type 'chat', not just string.
 */
const namesOf = <Name extends string>(routes: Record<Name, unknown>) =>
  Object.fromEntries(Object.keys(routes).map((name) => [name, name])) as { readonly [Key in Name]: Key };

/** From route key to route name. All but three keys are their own name. */
export const Routes = {
  ...namesOf(declaredRoutes),
  main: 'tabs',
  brpBooking: 'brpbooking',
  missions: 'missionStart',
} as const;

/**
 * Taken from `Routes` instead of written out as strings, so that a shared route that is no longer
 * declared fails to compile here.
 */
const { notation, chat, group, product, active_program_files, profileScene, notifications, qn_store } = Routes;

/** The routes of the letters edition: its own, and those that it shares with the others. */
export const qnRouteNames = {
  ...namesOf(lettersRoutes),
  qn_store,
  notation,
  chat,
  group,
  product,
  active_program_files,
  profileScene,
  notifications,
} as const;
