import { type Group, type IllustrationName, illustrationNames } from '../illustrations';
import { backdrops } from './backdrops';
import { badges } from './badges';
import type { Artist } from './drawing';
import { faces } from './faces';
import { missions } from './missions';
import { questionnaire } from './questionnaire';
import { rewards } from './rewards';
import { scenes } from './scenes';

/**
 * `brand` has a file of its own, which pages bring along that show it: all editions' wordmarks and gyms are long, and so
 * are the scanner's figures.
 */
type StartGroup = Exclude<Group, 'brand'>;

/** Functions, so that a group's module runs only when one of its pictures is drawn. */
const groups: { [G in StartGroup]: () => Record<IllustrationName<G>, Artist> } = {
  backdrop: () => backdrops,
  badge: () => badges,
  face: () => faces,
  mission: () => missions,
  questionnaire: () => questionnaire,
  reward: () => rewards,
  scene: () => scenes,
};

const groupOf = Object.fromEntries(
  Object.entries(illustrationNames).flatMap(([group, names]) => names.map((name) => [name, group])),
) as Record<IllustrationName, Group>;

export const artistOf = (name: IllustrationName<StartGroup>): Artist =>
  (groups[groupOf[name] as StartGroup]() as Record<IllustrationName, Artist>)[name];
