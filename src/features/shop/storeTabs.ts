/*
 * Decides which kinds of product get a tab in the store, in which order, and what their lists can
 * be filtered by. The edition is asked at each call, and nothing is kept between calls.
 * `StoreKind` is derived from the list of kinds, so a kind added there widens the type as well.
 */
import type { ShopKind } from '@/api/shop/records';
import { config } from '@/config/config';
import { FENDRA, MARVO, VOLLARO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import type { FilterTopic } from './filters/sections';

/** A store has a tab for each of these kinds, in this order. */
const kinds = ['workout', 'grouptraining', 'program', 'course', 'knowledge', 'ptonline'] as const;
/**
 * The type checks each entry but not that the list is complete: a kind added only to `kinds` would
 * get no tab in Vollaro's store.
 */
const vollaroKinds: (typeof kinds)[number][] = [
  'knowledge',
  'ptonline',
  'workout',
  'program',
  'course',
  'grouptraining',
];

export type StoreKind = (typeof kinds)[number];

const isStoreKind = (kind: ShopKind): kind is StoreKind => kinds.some((known) => known === kind);

export function kindsInOrder(offered: readonly ShopKind[]): StoreKind[] {
  // A set keeps the first of each repeated kind in its place, which matters for Fendra: its tabs
  // follow the service's order, while the other editions only filter a fixed list.
  const known = [...new Set(offered)].filter(isStoreKind);
  if (isWL(FENDRA)) return known;
  return (isWL(VOLLARO) ? vollaroKinds : kinds).filter((kind) => known.includes(kind));
}

/** Courses stand in the order of their start, and are too few to filter. */
export const hasFilters = (kind: StoreKind): boolean =>
  (isWL(FENDRA) || isWL(MARVO) || config.wlUseShopFilters) && kind !== 'course' && kind !== 'ptonline';

export function filterTopics(kind: StoreKind): FilterTopic[] {
  const isTimed = kind === 'workout' || (isWL(MARVO) && kind !== 'program');
  const hasTarget = isWL(FENDRA) && (kind === 'workout' || kind === 'program');
  // The topics keep this order whichever are left out: a workout at Fendra gives where, target,
  // duration, and a program there only where and target.
  return ['where', ...(hasTarget ? ['target' as const] : []), ...(isTimed ? ['duration' as const] : [])];
}
