/*
 * Puts the tables of the areas into one list and answers three questions from it: which loader a
 * screen has, which screen a route shows, and which routes a screen opens. A caller goes from
 * route to screen name, then uses that name for the other two lookups. For the route me this gives
 * MeScene, its loader, and a list that starts with statsScene and gamification. Lookups scan the
 * list on each call and store nothing.
 */
import type { ScreenRoute } from '@/navigation/types';
import type { ScreenEntry } from './area';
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

/** They are searched instead of joined: a start needs few of their hundreds of screens. */
export const areas = [
  shell,
  popups,
  signIn,
  onboarding,
  diary,
  calendar,
  logging,
  workouts,
  player,
  media,
  social,
  settings,
  challenges,
  statistics,
  gamification,
  me,
  booking,
  studio,
  gym,
  news,
  groups,
  inbox,
  shop,
  coaching,
  surveys,
  letters,
];

/**
 * A union of the area types, one member for each distinct entry of the list, so the name types
 * below follow the list.
 */
type Area = (typeof areas)[number];
/**
 * The conditional makes TypeScript take keyof for each member of the union separately. Plain keyof
 * on a union keeps just the keys that all members share, and shell and media, for instance, share
 * no screen.
 */
type NamesIn<Table> = Table extends unknown ? keyof Table : never;

/**
 * A new screen in a listed area joins this union without an edit here, but a new area has to be
 * added to the list first.
 */
export type ScreenName = NamesIn<Area['screens']>;

/**
 * The shared lookup behind the three exported functions. It returns unknown because the three
 * tables hold different things, so each caller casts to what its own table contains.
 */
function find(part: keyof Area, name: string): unknown {
  // The first area that has the name wins, so a name declared twice resolves to the area earlier
  // in the list. The empty object is needed because the in operator throws on undefined, and an
  // area may come without a leadsTo table.
  const table = areas.find((area) => name in (area[part] ?? {}))?.[part];
  // With no match the result is undefined, which leadsTo turns into an empty list. Reflect.get
  // accepts a plain string where indexing the typed table would not compile.
  return table && Reflect.get(table, name);
}

/**
 * Returns the loader without calling it, so the caller decides when the module is fetched.
 */
export const screenEntry = (screen: ScreenName) => find('screens', screen) as ScreenEntry;

/** The screen that a route shows unless its stack says otherwise. */
export const usualScreen = (route: NamesIn<Area['routes']>) => find('routes', route) as ScreenName;

/** What a screen opens inside its own stack. */
export const leadsTo = (screen: ScreenName) => (find('leadsTo', screen) ?? []) as readonly ScreenRoute[];
