import type { ComponentType } from 'react';
import { notBuilt } from '@/lib/notBuilt';
import { lazyPart } from '@/ui/lazyPart';

// What other areas show of gamification.

export const AchievementsPopup = lazyPart(() =>
  import('./components/AchievementsPopup').then((m) => m.AchievementsPopup),
);
export const ProfileStreakBadge = notBuilt('ProfileStreakBadge');
export const ProfileStreakBar = notBuilt('ProfileStreakBar');
export const ZezoProfileImage: ComponentType<{ icon?: 'streak_white' }> = notBuilt('ZezoProfileImage');
