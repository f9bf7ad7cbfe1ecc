/*
 * Holds lists of routes and finished stacks that the routers build on. Callers can extend a plain
 * list before `stack` turns it into a table, while the functions take what differs, such as the
 * start screen. Later tabs of the edition come in as nested stacks, through tabsFrom.
 */
import { barTabCount } from '@/config/barTabCount';
import { config } from '@/config/config';
import { BREKKO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import type { ScreenName } from '../registry/registry';
import * as groups from './groups';
import { inModal, type Listed, presented, type Row, type StackTables, stack } from './stack';

/** The routes of a my-training tab that starts at this screen. */
export const trainingRoutes = (screen: ScreenName): Listed[] => [
  { name: 'trainingStart', screen },
  ...groups.diary,
  ...groups.feed,
  ...groups.statistics,
  ...presented('modal', ['statistics_settings']),
  ...groups.coaching,
  ...groups.challenge,
  ...groups.campaign,
  'bookmarks',
  'me',
  'coach',
];

/**
 * `my_gym` is the start, so callers must add their own routes after this list.
 */
export const gymRoutes: Listed[] = [
  'my_gym',
  ...groups.studioBooking,
  ...groups.fendraBooking,
  'news',
  'group',
  'product',
  'workout',
  'notation',
  'challengeDetails',
  'gym_connection',
];

/**
 * The first three rows open stacks by key, so a router that uses this list needs `menu`,
 * `notifications` and `myPages` in its own table.
 */
export const navbarRoutes: Listed[] = [
  { name: 'menu', stack: 'menu' },
  { name: 'notifications', stack: 'notifications' },
  { name: 'my_pages', stack: 'myPages' },
  'connections',
  'unitSettings',
  'privacySettings',
  'helpcenter',
  'genericWebViewScene',
];

/**
 * Route name and stack key are both the tab's key. With six tabs, tabsFrom(4) gives the fifth and
 * sixth; with four or fewer it gives an empty list.
 */
const tabsFrom = (index: number): Row[] => config.tabs.slice(index).map(({ key }) => ({ name: key, stack: key }));

/** The menu also holds the tabs from the fifth on. */
export const menuStack = (screen: ScreenName) =>
  stack([
    { name: 'menuStart', screen },
    ...groups.studioMember,
    ...groups.settings,
    'workout',
    'notation',
    'survey',
    ...tabsFrom(4),
  ]);

/**
 * Routes in `alsoInModal` get the `isModal` param, those in `others` do not. A listed route keeps
 * its param even when a screen leads to it as well, since connectedRows adds missing names only; a
 * route that comes in solely through leadsTo has no such param.
 */
export const notificationsStack = (alsoInModal: Listed[] = [], others: Listed[] = []) =>
  stack([
    'notificationsStart',
    ...inModal([
      'active_program',
      'active_program_instructions',
      'comments',
      'stream_item',
      'friend',
      'notation',
      'challengeDetails',
      'accept_workout',
      ...alsoInModal,
    ]),
    'group',
    ...others,
  ]);

/**
 * Without a second argument `stack` marks this table `loginRequired` for visitors without an
 * account.
 */
export const meStack = stack([
  'meScene',
  'gamification',
  'achievements',
  'friend',
  'exerciseStats',
  ...groups.statistics,
  ...groups.diary,
]);

/** The stacks that are the same in every router. */
export const sharedStacks: StackTables = {
  social: stack([
    isWL(BREKKO) ? 'brekkoSocialStart' : 'socialStart',
    'socialStart',
    'brekkoSocialStart',
    ...groups.socialGroups,
    ...groups.coaching,
    'news',
    'coach',
    'bookmarks',
  ]),
  challenges: stack([
    'challenges',
    'addChallenge',
    ...groups.campaign,
    ...groups.challenge,
    'privacySettings',
    'friend',
    'notation',
  ]),
  missions: stack(['missionStart']),
  profile: stack([
    'profile',
    'genericWebViewScene',
    'statsScene',
    'avatarScene',
    'gamification',
    ...groups.settings,
    { name: 'my_pages', stack: 'myPages' },
  ]),
  profileScene: stack([
    'profileMenu',
    'gamification',
    'achievements',
    ...groups.settings,
    { name: 'my_pages', stack: 'myPages' },
    'workout',
    'notation',
    'survey',
    'statsScene',
    'qn_my_letters',
    'qn_my_letter',
    'startSceneMarvo',
    ...tabsFrom(barTabCount),
  ]),
  myPages: stack(['profile_settings', 'fendramygym', 'fendramymembership']),
  onboarding: stack(
    [
      { name: 'start', screen: 'OnboardingStartScene' },
      'personal',
      'goals',
      'level',
      'conditions',
      'location',
      'equipment',
      'interests',
      'generating',
    ],
    'screens',
  ),
};
