import { CommonActions, StackActions, TabActions } from '@react-navigation/native';
import { AppNavigation } from './AppNavigation';
import { Routes } from './Routes';
import type { ParamsArgument, RouteName, RouteParams } from './types';

type Openers = { [Key in keyof typeof Routes]: (...params: ParamsArgument<(typeof Routes)[Key]>) => void };

const openers = Object.fromEntries(
  Object.entries(Routes).map(([key, name]) => [key, (params?: object) => AppNavigation.navigateTo(name, params)]),
) as Openers;

/** One method for each route key, which opens that route, and the stack operations. */
export const ReactNavigationActions = {
  ...openers,

  /** Closes the screen on top. */
  pop: (): void => AppNavigation.dispatch(StackActions.pop()),

  popToTop: (): void => AppNavigation.dispatch(StackActions.popToTop()),

  /** Goes back to the route, with these parameters laid over its own, or opens it when it is not open. */
  popTo: <Name extends RouteName>(name: Name, params?: Partial<RouteParams[Name]>): void =>
    AppNavigation.returnTo(name, params),

  /** Opens a new screen also when the one on top has the same route, with other parameters. */
  push: <Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>): void =>
    AppNavigation.push(name, params),

  replace: <Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>): void =>
    AppNavigation.dispatch(StackActions.replace(name, params)),

  /** Leaves the route alone in the innermost stack that holds it. */
  reset: <Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>): void =>
    AppNavigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name, params }] })),

  /** Switches to a bottom tab, or to a top tab of the screen in focus. */
  jump: (tab: string, params?: object): void => AppNavigation.dispatch(TabActions.jumpTo(tab, params)),
};
