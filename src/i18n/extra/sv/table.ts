/*
 * Gathers the Swedish extra texts into one table, which the Swedish language module lays beneath
 * its main translations. The texts from common go in as the base, and the remaining modules follow
 * as named parts. Because the imports are static, loading this module loads all of those texts,
 * whichever of them are read later.
 */
import { tableOf } from '@/i18n/tableOf';
import { booking } from './booking';
import { trainingCalendar } from './calendar';
import { challenges } from './challenges';
import { coaching } from './coaching';
import { base } from './common';
import { diary } from './diary';
import { gamification } from './gamification';
import { groups } from './groups';
import { gym } from './gym';
import { kit } from './kit';
import { letters } from './letters';
import { logging } from './logging';
import { me } from './me';
import { player } from './player';
import { settings } from './settings';
import { shell } from './shell';
import { shop } from './shop';
import { signIn } from './signIn';
import { feed } from './social';
import { statistics } from './statistics';
import { surveys } from './surveys';
import { userData } from './user';
import { workouts } from './workouts';

/**
 * Each part is wrapped in a function, so its binding is read when that function is called and not
 * while this object is being built. A new text module needs both an import and an entry here.
 */
export const extra = tableOf(base, {
  kit: () => kit,
  shell: () => shell,
  signIn: () => signIn,
  // These texts come from the user module, although the part is called userData.
  userData: () => userData,
  diary: () => diary,
  trainingCalendar: () => trainingCalendar,
  logging: () => logging,
  workouts: () => workouts,
  player: () => player,
  // The social module exports its texts as feed, and the part keeps that name.
  feed: () => feed,
  settings: () => settings,
  groups: () => groups,
  gamification: () => gamification,
  statistics: () => statistics,
  shop: () => shop,
  booking: () => booking,
  challenges: () => challenges,
  me: () => me,
  coaching: () => coaching,
  surveys: () => surveys,
  letters: () => letters,
  gym: () => gym,
});
