import { notBuilt } from '@/lib/notBuilt';
import type { ScreenEntry } from './area';

/** What the root mounts beside the screens. Like screens they load lazily, and only where they are shown. */
export const rootParts = {
  BrekkoIdConnectScene: () =>
    import('@/features/signIn/screens/BrekkoIdConnectScene').then((m) => m.BrekkoIdConnectScene),
  NotificationManager: notBuilt('NotificationManager'),
  HealthKitManager: notBuilt('HealthKitManager'),
  PopupProvider: () => import('@/features/gamification/components/PopupProvider').then((m) => m.PopupProvider),
  FendraBookingsProvider: notBuilt('FendraBookingsProvider'),
} satisfies Record<string, ScreenEntry>;
