import type { ShopKind } from '@/api/shop/records';
import type { ProductSearch } from '@/api/shop/ShopService';
import { strings } from '@/i18n/strings';

/** In minutes. An upper bound of 0 is none. */
export const durationIntervals = [
  [0, 10],
  [10, 15],
  [15, 20],
  [20, 30],
  [30, 0],
] as const;

type Span = readonly [low: number, high: number];

export interface SearchFilters {
  type?: ShopKind;
  /** The first and the last of the chosen intervals. */
  duration?: Span;
  tags: readonly number[];
  levels: readonly string[];
  equipment?: boolean;
}

export const noFilters: SearchFilters = { tags: [], levels: [] };

/** The store's fixed tags for kinds of training. */
export const activityTypes = () => [
  { value: 6, text: strings('discover.filters.strength') },
  { value: 7, text: strings('discover.filters.pulse') },
  { value: 816, text: strings('discover.filters.flexibility') },
  { value: 729, text: strings('discover.filters.yoga') },
  { value: 736, text: strings('discover.filters.hiit') },
  { value: 817, text: strings('discover.filters.core') },
];

export const levels = () => [
  { value: 'easy', text: strings('discover.filters.beginner') },
  { value: 'medium', text: strings('discover.filters.intermediate') },
  { value: 'hard', text: strings('discover.filters.advanced') },
];

export const durations = () =>
  durationIntervals.map(([from, to], value) => {
    const minutes = from === 0 ? `<${to}` : to === 0 ? `>${from}` : `${from}-${to}`;
    return { value, text: `${minutes} ${strings('minutes_short')}` };
  });

export const toggled = <Value>(held: readonly Value[], value: Value): Value[] =>
  held.includes(value) ? held.filter((one) => one !== value) : [...held, value];

/** A press outside the span stretches it, one at its edge takes that interval away, and one inside ends it there. */
export function toggleDuration(held: Span | undefined, pressed: number): Span | undefined {
  if (!held) return [pressed, pressed];
  const [low, high] = held;
  if (pressed < low) return [pressed, high];
  if (pressed === low) return low === high ? undefined : [low + 1, high];
  return [low, pressed === high ? high - 1 : pressed];
}

/** Only workouts have a length of their own. */
export const hasDuration = (type: ShopKind | undefined): boolean => type === 'workout';

const durationOf = (filters: SearchFilters, type: ShopKind | undefined) =>
  hasDuration(type ?? filters.type) ? filters.duration : undefined;

/** How many filters are on, on a page that is all about one `type` or about none. */
export function countFilters(filters: SearchFilters, type?: ShopKind): number {
  const single = [filters.type, filters.equipment, durationOf(filters, type)];
  return single.filter((value) => value !== undefined).length + filters.tags.length + filters.levels.length;
}

export interface CatalogueSearch {
  type?: ShopKind;
  search: ProductSearch;
}

/** What to ask the catalogue for; nothing when neither a text nor a filter says so. */
export function searchFor(text: string, filters: SearchFilters, type?: ShopKind): CatalogueSearch | undefined {
  const span = durationOf(filters, type);
  const search: ProductSearch = {
    ...(text && { searchstring: text }),
    ...(filters.tags.length > 0 && { tags: filters.tags }),
    ...(filters.levels.length > 0 && { levels: filters.levels }),
    ...(filters.equipment !== undefined && { equipment: filters.equipment }),
    ...(span && {
      min_duration: (durationIntervals[span[0]]?.[0] ?? 0) * 60,
      max_duration: (durationIntervals[span[1]]?.[1] ?? 0) * 60,
    }),
  };
  return Object.keys(search).length > 0 || filters.type ? { type: filters.type ?? type, search } : undefined;
}
