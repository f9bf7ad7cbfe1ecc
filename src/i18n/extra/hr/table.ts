/*
 * Gathers the Croatian texts into one object: those from common land at the root, while the other
 * topics sit under the name their module exports.
 */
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
 * The spread of base comes first, so a later property of the same name would replace a whole base
 * group rather than merge with it. The keys workout, from base, and workouts are separate entries.
 */
export const extra = {
  ...base,
  kit,
  shell,
  signIn,
  userData,
  diary,
  trainingCalendar,
  logging,
  workouts,
  player,
  feed,
  settings,
  groups,
  gamification,
  statistics,
  shop,
  booking,
  challenges,
  me,
  coaching,
  surveys,
  letters,
  gym,
};
