import type { ReactNode } from 'react';
import type { ScreenRoute } from '@/navigation/types';

/** `() => import('@/features/diary/screens/ActivityList').then((m) => m.ActivityList)`. */
export type ScreenEntry = () => Promise<(props: never) => ReactNode>;

interface Entries<Screen extends string, Route extends ScreenRoute> {
  screens: Record<Screen, ScreenEntry>;
  /** The screen that each route usually shows. */
  routes: Record<Route, NoInfer<Screen>>;
  /**
   * What a screen opens inside its own stack. Every stack that holds the screen gets these routes too.
   * The routes of the root, such as editors and popups, are within reach of all screens and need no entry.
   */
  leadsTo?: { [Name in NoInfer<Screen>]?: readonly ScreenRoute[] };
}

export const area = <Screen extends string, Route extends ScreenRoute>(entries: Entries<Screen, Route>) => entries;
