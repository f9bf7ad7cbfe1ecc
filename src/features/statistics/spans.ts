import type { Span } from '@/api/statistics/records';
import { FENDRA } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { type Day, daysBetween, today } from '@/lib/days';
import type { StatisticKey } from '@/resources/__base/config';

/** The tabs of a statistic. The first one is shown first. */
export function spansOf(statistic: StatisticKey): Span[] {
  const shorter: Span[] = isWL(FENDRA) ? ['14d'] : [];
  switch (statistic) {
    case 'check_ins':
      return [...shorter, '3m', '6m', '12m', 'custom'];
    case 'steps':
      return ['7d', ...shorter, '1m', '3m', '6m', '12m'];
    case 'weight':
      return ['30d', ...(isWL(FENDRA) ? ['1m' as const] : []), '3m', '6m', '12m', 'custom'];
    default:
      return [...shorter, '1m', '3m', '6m', '12m', 'custom'];
  }
}

/** The tab that reaches back to the latest entry; none when that is the first one. */
export function fittingSpan(latest: Day, spans: readonly Span[]): Span | undefined {
  const days = daysBetween(latest, today());
  const fits: [Span, boolean][] = [
    ['3m', days > 30 && days < 60],
    ['6m', days > 60 && days < 150],
    ['12m', days > 150 && days < 330],
    ['custom', days > 330],
  ];
  const [span] = fits.find(([, isFitting]) => isFitting) ?? [];
  return span && spans.includes(span) ? span : undefined;
}
