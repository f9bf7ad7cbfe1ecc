import type { RouteName } from './types';

export interface RouteDeclaration<Params> {
  /** Never set: it only carries the type. */
  readonly params?: [Params];
}

/** Declares a route and the type of its parameters. Add `| undefined` when it may be opened without any. */
export const route = <Params = undefined>(): RouteDeclaration<Params> => ({});

/** Records arrive from the services with numeric ids, and from links and notifications with the same ids as text. */
export type Id = number | string;

/** Set by the stacks that slide up over the tabs, whose screens need no room for the status bar. */
export interface InModal {
  isModal?: boolean;
}

/** For the first screen of a tab, which has a back button only when the menu opened it. */
export interface TabStart {
  showBack?: boolean;
}

/** For a screen with top tabs of its own: `screen` names the one to show. */
export interface WithTopTabs {
  screen?: string;
}

/** For a route that holds a navigator: the screen to open inside it. */
export interface Nested extends TabStart {
  screen?: RouteName;
  params?: object;
  /** False keeps the navigator's first screen beneath the one that is opened. */
  initial?: boolean;
}
