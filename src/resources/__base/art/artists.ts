import { type Group, type IllustrationName, illustrationNames } from '../illustrations';
import { backdrops } from './backdrops';
import { badges } from './badges';
import { brand } from './brand';
import type { Artist } from './drawing';
import { faces } from './faces';
import { missions } from './missions';
import { questionnaire } from './questionnaire';
import { rewards } from './rewards';
import { scenes } from './scenes';

/** Functions, so that a group's module runs only when one of its pictures is drawn. */
const groups: { [G in Group]: () => Record<IllustrationName<G>, Artist> } = {
  backdrop: () => backdrops,
  badge: () => badges,
  brand: () => brand,
  face: () => faces,
  mission: () => missions,
  questionnaire: () => questionnaire,
  reward: () => rewards,
  scene: () => scenes,
};

const groupOf = Object.fromEntries(
  Object.entries(illustrationNames).flatMap(([group, names]) => names.map((name) => [name, group])),
) as Record<IllustrationName, Group>;

export const artistOf = (name: IllustrationName): Artist =>
  (groups[groupOf[name]]() as Record<IllustrationName, Artist>)[name];
