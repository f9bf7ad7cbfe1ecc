/*
 * Puts together the table of stacks that the main router uses. The lists of routes go through
 * `stack`, which keeps the first row of a name and, when the rows are first read, adds what their
 * screens lead to. The order in a list therefore decides both where a stack starts and which row
 * holds when groups overlap. Edition checks run once, as the module loads.
 */
import { BREKKO, MARVO } from '@/config/editions';
import { hasChainBookings } from '@/config/hasChainBookings';
import { isWL } from '@/config/isWL';
import * as groups from './groups';
import {
  gymRoutes,
  menuStack,
  meStack,
  navbarRoutes,
  notificationsStack,
  sharedStacks,
  trainingRoutes,
} from './sharedStacks';
import { presented, type StackTables, stack } from './stack';

/**
 * `as const` keeps the names as literal types; as plain strings they would not fit the route names
 * that `stack` takes.
 */
const challengeLists = ['challenges', 'addChallenge', 'challengeDetails', ...groups.campaign] as const;
/**
 * One table serves both `vdl_gym` and `myGym`, so its rows are put together once.
 * `brp_booking_start` opens the whole `brpbooking` stack here, whereas inside that stack the same
 * name is a plain screen.
 */
const gym = stack([...gymRoutes, { name: 'brp_booking_start', stack: 'brpbooking' }]);

/**
 * The shared stacks come first, so an entry below with the same key would replace one of them. A
 * row with a screen of its own must stand before the groups: in `home`, `active_program` keeps
 * ActiveCoachProductScene even if `groups.coaching` lists that name too.
 */
export const mainStacks: StackTables = {
  ...sharedStacks,
  login: stack(
    [
      isWL(MARVO) ? 'marvoLanding' : 'start',
      { name: 'login', screen: isWL(BREKKO) ? 'LoginSceneBrekko' : 'LoginScene' },
      ...groups.signIn,
      'signupCode',
      ...groups.marvoSignIn,
    ],
    'screens',
  ),
  navbar: stack([...navbarRoutes, ...groups.fendraFilters, ...groups.brpFilters, 'fendra_booking_calendar'], 'nothing'),
  menu: menuStack('Menu'),
  // A notification of a class opens the bookings here, over what covers their tab.
  notifications: notificationsStack([], hasChainBookings ? ['fendrabookingsStart', ...groups.fendraBooking] : []),
  me: meStack,
  vdl_gym: gym,
  myGym: gym,
  brpbooking: stack(['brp_booking_start', 'brp_booking_overview', ...groups.brpClasses, ...groups.brpPurchases]),

  home: stack([
    'homeScene',
    { name: 'active_program', screen: 'ActiveCoachProductScene' },
    ...groups.coaching,
    ...groups.activityLists,
    ...presented('modal', ['statistics_settings']),
    'profile',
    'statsScene',
    'avatarScene',
    { name: 'brp_booking_start', stack: 'brpbooking' },
  ]),
  training: stack([...trainingRoutes('Training'), 'shop', 'measurementDetailed', 'recentActivitiesScene']),
  shop: stack(['storeStart', ...groups.storePages, 'bookmarks'], 'screens'),
  discover: stack([
    { name: 'socialStart', screen: 'DiscoverScene' },
    ...groups.shopPages,
    'shops',
    'userShops',
    'productList',
    'productType',
    'searchProducts',
    'ptOnlineProduct',
    'coach',
    'news',
    'workout',
  ]),

  marvohome: stack([
    'marvohomestart',
    'news',
    'product',
    'workout',
    'coach',
    'ptOnline',
    'ptOnlineProduct',
    'notation',
  ]),
  marvomytraining: stack([...trainingRoutes('MarvoMyTraining'), 'marvostorestart', 'privacySettings']),
  marvostore: stack(['marvostorestart', ...groups.storePages, 'bookmarks'], 'screens'),

  fendrahome: stack([
    'fendrahomestart',
    ...groups.feed,
    ...challengeLists,
    'allChallenges',
    'friends',
    'rewards',
    'news',
    'ptOnline',
    'ptOnlineProduct',
    'fendra_booking',
  ]),
  fendrastore: stack(['fendrastorestart', ...groups.storePages], 'screens'),
  fendrabookings: stack(['fendrabookingsStart', ...groups.fendraBooking, 'genericWebViewScene']),
  fendramytraining: stack([
    ...trainingRoutes('FendraMyTraining'),
    'shop',
    'measurementDetailed',
    'streaks',
    'fendra_booking',
  ]),
  fendrasocial: stack([
    { name: 'socialStart', screen: 'FendraSocial' },
    ...groups.socialGroups,
    ...groups.coaching,
    ...challengeLists,
    'coach',
  ]),
  fendragamification: stack([
    'gamificationStart',
    ...challengeLists,
    ...presented('modal', ['privacySettings']),
    'allChallenges',
    'streakDetails',
    'join_mission',
    'all_missions',
    'achievements',
  ]),
};
