import { strings } from '@/i18n/strings';
import type { Figure } from '@/ui/layout/StatsCard';

/** What values over time come to: the latest, the lowest, the highest, and the change in all. Oldest first. */
export function rangeFigures(
  values: readonly number[],
  textOf: (value: number) => string,
  current = values.at(-1) ?? 0,
): Figure[] {
  const change = (values.at(-1) ?? 0) - (values[0] ?? 0);
  return [
    { title: strings('home.profile.current'), value: textOf(current) },
    { title: strings('home.profile.min_weight'), value: textOf(Math.min(...values)) },
    { title: strings('home.profile.max_weight'), value: textOf(Math.max(...values)) },
    { title: strings('home.profile.change'), value: textOf(change) },
  ];
}
