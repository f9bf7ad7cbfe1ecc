import type { ReactNode } from 'react';
import type { NotBuilt } from '@/lib/notBuilt';
import type { RouteName } from '@/navigation/types';

/** `() => import('@/features/diary/screens/ActivityList').then((m) => m.ActivityList)`, or the marker. */
export type ScreenEntry = (() => Promise<(props: never) => ReactNode>) | NotBuilt;

/** An area's screens, and the screen that each of its routes usually shows. */
export const area = <Screen extends string, Route extends RouteName>(entries: {
  screens: Record<Screen, ScreenEntry>;
  routes: Record<Route, NoInfer<Screen>>;
}) => entries;
