import { base } from './base';
import { booking } from './booking';
import { challenges } from './challenges';
import { coaching } from './coaching';
import { diary } from './diary';
import { feed } from './feed';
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
import { statistics } from './statistics';
import { surveys } from './surveys';
import { trainingCalendar } from './trainingCalendar';
import { userData } from './userData';
import { workouts } from './workouts';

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
