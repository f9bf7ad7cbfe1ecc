/*
 * Joins the Danish sections into one table. The keys of base land at the top level, while the
 * other sections sit under their own names.
 */
import { base } from './base';
import { diary } from './diary';
import { feed } from './feed';
import { kit } from './kit';
import { logging } from './logging';
import { player } from './player';
import { settings } from './settings';
import { shell } from './shell';
import { signIn } from './signIn';
import { trainingCalendar } from './trainingCalendar';
import { userData } from './userData';
import { workouts } from './workouts';

/**
 * base is spread first, so a later section replaces a base key of the same name whole, without
 * merging.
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
};
