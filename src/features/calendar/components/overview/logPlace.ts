import type { RootState } from '@/store/types';
import { SafeAreaInsets } from '@/ui/layout/SafeAreaInsets';

const BARS = 156;
const TAB_BAR = 60;
const CAMPAIGN = 124;
const CHALLENGES = 124;
/** With their titles. */
const PROGRAMS = 166;
const UPCOMING = 168;
/** The log's title, and the line over its days. */
const LOG_TITLE = 70;

/** Whether the log's days open out of sight in a window of this height, by what stood above it at the last visit. */
export function opensBelow({ home }: RootState, height: number): boolean {
  const above = [
    home.hasCampaign && CAMPAIGN,
    home.challengeCount && CHALLENGES,
    home.programs.length && PROGRAMS,
    home.upcomingActivities.length && UPCOMING,
  ];
  const top = above.reduce<number>(
    (sum, section) => sum + Number(section),
    BARS + LOG_TITLE + SafeAreaInsets.insetsTop,
  );
  return top > height - TAB_BAR - SafeAreaInsets.insetsBottom;
}
