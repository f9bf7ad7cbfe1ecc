import { PopupProvider } from '@/features/gamification/components/PopupProvider';
import { notBuilt } from '@/lib/notBuilt';
import type { ScreenEntry } from './area';

/** What the root mounts beside the screens. Those that only some starts need are fetched when they are shown. */
export const rootParts = {
  BrekkoIdConnectScene: () =>
    import('@/features/signIn/screens/BrekkoIdConnectScene').then((m) => m.BrekkoIdConnectScene),
  NotificationManager: notBuilt('NotificationManager'),
  HealthKitManager: notBuilt('HealthKitManager'),
  PopupProvider: async () => PopupProvider,
  FendraBookingsProvider: notBuilt('FendraBookingsProvider'),
} satisfies Record<string, ScreenEntry>;
