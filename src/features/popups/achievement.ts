import type { RouteParams } from '@/navigation/types';

type Achievement = RouteParams['achievement_info_lightbox']['achievement'];

/** No progress is 0 %, even towards an amount of 0. */
export const percentDone = ({ progress, amount }: Pick<Achievement, 'progress' | 'amount'>): number =>
  progress > 0 ? Math.round(Math.min(100, (100 * progress) / amount)) : 0;
