/*
 * Builds the stack tables of the generic editions. The shared stacks are spread first, so a key
 * given here replaces the shared one of the same name. Route names come from the common groups,
 * with single routes added where a stack needs them.
 */
import { MARVO, OSTAVO } from '@/config/editions';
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
import { type Row, type StackTables, stack } from './stack';

/**
 * Picks the route that opens the `login` stack. It is read once, when the module loads.
 */
const firstSignInRoute = () => {
  if (isWL(MARVO)) return 'marvoLanding';
  return isWL(OSTAVO) ? 'login' : 'start';
};

/**
 * Opens a whole stack instead of a screen, so the table must keep its `brpBooking` key.
 */
const classBooking: Row = { name: 'brp_booking_start', stack: 'brpBooking' };
/**
 * One and the same stack serves both `vdl_gym` and `myGym`.
 */
const gym = stack([...gymRoutes, classBooking]);

export const genericStacks: StackTables = {
  ...sharedStacks,
  login: stack([firstSignInRoute(), ...groups.signIn, ...groups.marvoSignIn], 'screens'),
  navbar: stack(navbarRoutes, 'nothing'),
  menu: menuStack('GenericWLMenuScene'),
  notifications: notificationsStack([
    'active_program_files',
    'active_program_details',
    'crewliftParticipants',
    'challengeToplists',
    'challengeInviteFriends',
  ]),
  wl_home: stack([
    'homeScene',
    'news',
    ...groups.feed,
    'coach',
    'ptOnline',
    'ptOnlineProduct',
    'gym_connection',
    classBooking,
  ]),
  wl_training: stack([...trainingRoutes('GenericWLMyTraining'), 'shop', 'aboutShop']),
  wl_store: stack(['wl_store_start', ...groups.storePages, 'bookmarks'], 'screens'),
  wl_me: meStack,
  discover: stack([{ name: 'socialStart', screen: 'ShopScene' }]),
  vdl_gym: gym,
  myGym: gym,
  brpBooking: stack(groups.brpClasses, 'screens'),
};
