/*
 * Wraps components of this feature in lazyPart, so that other areas can name them without
 * importing their modules up front. Each loader imports a module and hands over the one component
 * from it.
 */
import { painted } from '@/lib/afterPaint';
import { lazyPart } from '@/ui/lazyPart';

// What other areas show of gamification.

export const AchievementsPopup = lazyPart(() =>
  import('./components/AchievementsPopup').then((m) => m.AchievementsPopup),
);
/**
 * The import starts only after painted() has resolved, unlike that of the other parts.
 */
export const MainStreakKeeper = lazyPart(() =>
  painted()
    .then(() => import('./components/MainStreakKeeper'))
    .then((m) => m.MainStreakKeeper),
);
export const ProfileStreakBadge = lazyPart(() =>
  import('./components/ProfileStreak').then((m) => m.ProfileStreakBadge),
);
export const ProfileStreakBar = lazyPart(() => import('./components/ProfileStreak').then((m) => m.ProfileStreakBar));
export const ZezoProfileImage = lazyPart(() => import('./components/ZezoProfileImage').then((m) => m.ZezoProfileImage));
export const ZezoSocketHandler = lazyPart(() =>
  import('./live/components/ZezoSocketHandler').then((m) => m.ZezoSocketHandler),
);
