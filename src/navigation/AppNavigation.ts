import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type NavigationState,
  StackActions,
} from '@react-navigation/native';
import { Platform } from 'react-native';
import type { Id } from './route';
import type { RouteName, RouteParams } from './types';
import { coveredNavigators, focusedNavigators, navigatorsAround } from './visibleNavigators';

const RETRY_MS = 50;

export const navigationRef = createNavigationContainerRef<RouteParams>();

const reachableNavigators = (root: NavigationState) => [...focusedNavigators(root), ...coveredNavigators(root)];

/** What was asked for before there were any screens, as by the tap on a notification that starts the app. */
let awaitingStart: (() => void) | undefined;

/** Until the container is ready, the last request waits for `followWaiting`. */
function withState(run: (root: NavigationState) => void): void {
  if (!navigationRef.isReady()) {
    awaitingStart = () => withState(run);
    return;
  }
  const root: NavigationState | undefined = navigationRef.getRootState();
  if (root) run(root);
  else setTimeout(() => withState(run), RETRY_MS);
}

function navigateTo(name: RouteName, params?: object): void {
  const navigate = () => navigationRef.dispatch(CommonActions.navigate(name, params));
  withState((root) => {
    if (reachableNavigators(root).some(({ routeNames }) => routeNames.includes(name))) navigate();
    // The action that came just before, such as a sign-out, may be about to bring the route in.
    else setTimeout(() => withState(navigate), RETRY_MS);
  });
}

/** Names the opened screen. The same page has another name when it is opened again. */
export const screenOnTop = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined);

const holdersOf = (key: string) => (navigationRef.isReady() ? navigatorsAround(navigationRef.getRootState(), key) : []);

/** Whether a screen is still there, on top or beneath others. */
export const isScreenOpen = (key: string): boolean => holdersOf(key).length > 0;

/** Screens that would take along what lies on top of them, if they closed now. */
const closingLater = new Set<string>();

function closeUncovered(): void {
  const keys = [...closingLater];
  closingLater.clear();
  keys.forEach(closeScreen);
}

navigationRef.addListener('state', closeUncovered);

/** Closes one screen and no other: by now it may be gone, or others may lie on top of it. */
export function closeScreen(key: string): void {
  const stacks = holdersOf(key).filter(({ navigator }) => navigator.type === 'stack');
  // The first screen of a stack leaves together with that stack, and an iPhone's sheet with all that has opened over it.
  const depth = stacks.findIndex(({ index }) => index > 0);
  const isSheet = Platform.OS === 'ios' && depth === stacks.length - 1;
  const leaving = stacks[depth];
  if (!leaving) return;
  if (stacks.slice(0, isSheet ? depth + 1 : depth).some(({ navigator, index }) => index < navigator.index)) {
    closingLater.add(key);
    return;
  }
  const { navigator, index } = leaving;
  navigationRef.dispatch({ ...StackActions.pop(), source: navigator.routes[index]?.key, target: navigator.key });
  closeUncovered();
}

/** Whether an action closes that very screen, or a stack that it leaves with. */
export const isClosing = ({ type, source }: NavigationAction, key: string): boolean =>
  type === 'POP' && !!source && holdersOf(key).some(({ navigator, index }) => navigator.routes[index]?.key === source);

/** While a page is first drawn, only the navigator around it can be named. That one lies on top for as long as the page may. */
const isInFocus = (key: string) =>
  navigationRef.isReady() &&
  focusedNavigators(navigationRef.getRootState()).some(({ routes, index }) => routes[index]?.key === key);

/** The page of the work that `goOn` is starting. */
let earlierPage: string | undefined;

/** What an answer opens, closes or says belongs to the page on which it was asked for: the one that is on top now. */
export function pageOnTop() {
  const page = earlierPage ?? screenOnTop();
  return {
    /** The member has not moved on. */
    isOnTop: () => !page || isInFocus(page),
    isOpen: () => !page || isScreenOpen(page),
    /** Closes this page and no other, wherever the member is. */
    close: () => void (page && closeScreen(page)),
    /** Starts what had to wait for something else first. It belongs to this page too, wherever the member is by now. */
    goOn<Result>(start: () => Result): Result {
      earlierPage = page;
      try {
        return start();
      } finally {
        earlierPage = undefined;
      }
    },
  };
}

/** The record that a screen is about. Screens of the same route name it in the same way. */
function subjectOf(params: object | undefined): string {
  const { id, userId, challengeId, templateId, group, notation, isLifestyleTest } = (params ?? {}) as Partial<
    Record<'id' | 'userId' | 'challengeId' | 'templateId', Id> & {
      group: { id: Id };
      notation: { data: { id: Id } };
      isLifestyleTest: boolean;
    }
  >;
  return String(id ?? userId ?? challengeId ?? templateId ?? group?.id ?? notation?.data.id ?? isLifestyleTest);
}

/** Lets code outside the screens navigate. */
export const AppNavigation = {
  navigateTo,

  /** For the moment when the container is ready and the member is signed in. */
  followWaiting(): void {
    awaitingStart?.();
    awaitingStart = undefined;
  },

  dispatch: (action: NavigationAction): void => withState(() => navigationRef.dispatch(action)),

  /** Opens a screen of its own, unless that very one is on top already, as after a double tap. */
  push(name: RouteName, params: object = {}): void {
    const holds = (held: object | undefined) =>
      Object.entries(params).every(([key, value]) => JSON.stringify(held?.[key as never]) === JSON.stringify(value));
    withState((root) => {
      const onTop = focusedNavigators(root).map(({ routes, index }) => routes[index]);
      if (onTop.some((route) => route?.name === name && holds(route.params))) return;
      navigationRef.dispatch(StackActions.push(name, params));
    });
  },

  /** Goes back to the route if it is open, also beneath a modal screen, and otherwise opens it. */
  returnTo(name: RouteName, params?: object): void {
    withState((root) => {
      const holder = reachableNavigators(root).find(({ routes }) => routes.some((route) => route.name === name));
      if (!holder) return navigateTo(name, params);
      const action = CommonActions.navigate(name, params, { pop: true, merge: true });
      navigationRef.dispatch({ ...action, target: holder.key });
    });
  },

  /**
   * Opens what a notification is about, over whatever the member is doing: on a screen of its own, unless that very one
   * is on top. What no open stack holds opens in that of the notifications, with the inbox beneath.
   */
  openTarget<Name extends RouteName>(name: Name, params: RouteParams[Name] & object): void {
    withState((root) => {
      const holder = focusedNavigators(root).find(({ routeNames }) => routeNames.includes(name));
      // The innermost route in focus may be a tab of it.
      const onTop = holder?.routes[holder.index];
      if (onTop?.name === name) {
        if (subjectOf(onTop.params) !== subjectOf(params)) navigationRef.dispatch(StackActions.push(name, params));
        // One of its tabs is meant.
        else if ('screen' in params) navigationRef.dispatch(CommonActions.navigate(name, params));
      } else if (holder) {
        navigationRef.dispatch(CommonActions.navigate(name, params));
      } else {
        const inbox = { screen: name, params, initial: false, showBack: true };
        // Navigating would go back to an inbox that is open already, and close what lies over it.
        if (root.routeNames.includes('navbar'))
          AppNavigation.push('navbar', { screen: 'notifications', params: inbox });
        else AppNavigation.push('notifications', inbox);
      }
    });
  },

  /**
   * For an action that the focused navigators passed up. A modal screen of the root may name a route of the
   * tab beneath it: that tab then takes the action, which closes the modal. Tells whether one did.
   */
  offerToCoveredNavigators(action: NavigationAction): boolean {
    const name = action.payload && 'name' in action.payload ? String(action.payload.name) : undefined;
    const root: NavigationState | undefined = navigationRef.getRootState();
    if (!name || !root || action.target) return false;
    const holder = coveredNavigators(root).find(({ routeNames }) => routeNames.includes(name));
    if (!holder) return false;
    const params = action.payload && 'params' in action.payload ? (action.payload.params as object) : undefined;
    const pop = action.type === 'POP_TO';
    navigationRef.dispatch({ ...CommonActions.navigate(name, params, { pop }), target: holder.key });
    return true;
  },
};
