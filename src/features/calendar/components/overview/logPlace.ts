import type { RootState } from '@/store/types';
import { SafeAreaInsets } from '@/ui/layout/SafeAreaInsets';
import { CARD_GAP, CARD_HEIGHTS, ROOM, TITLE_HEIGHT } from './sizes';

const BARS = 144;
const TAB_BAR = 60;
/** Over the log's days. */
const LOG_TITLE = ROOM + 36;

/** Whether the log's days open out of sight in a window of this height, by what stood above it at the last visit. */
export function opensBelow({ home }: RootState, height: number): boolean {
  const above = [
    (home.hasCampaign || home.challengeCount) && ROOM,
    home.hasCampaign && CARD_HEIGHTS.campaign + CARD_GAP,
    home.challengeCount && CARD_HEIGHTS.challenge + CARD_GAP,
    home.programs.length && TITLE_HEIGHT + CARD_HEIGHTS.program + ROOM,
    home.upcomingActivities.length && TITLE_HEIGHT + CARD_HEIGHTS.upcoming + ROOM,
  ];
  const top = above.reduce<number>(
    (sum, section) => sum + Number(section),
    BARS + LOG_TITLE + SafeAreaInsets.insetsTop,
  );
  return top > height - TAB_BAR - SafeAreaInsets.insetsBottom;
}
