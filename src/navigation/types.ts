import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { navigatorRoutes } from './params/shell';
import type { declaredRoutes } from './Routes';

type Declared = typeof declaredRoutes;

export type RouteName = keyof Declared;

/** A route that shows a screen, not another navigator. */
export type ScreenRoute = Exclude<RouteName, keyof typeof navigatorRoutes>;

/** One list for all navigators: a route has the same parameters in every stack that holds it. */
export type RouteParams = { [Name in RouteName]: NonNullable<Declared[Name]['params']>[0] };

/** The parameters as a rest argument, which may be left out when the route needs none. */
export type ParamsArgument<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [params?: RouteParams[Name]]
  : [params: RouteParams[Name]];

export type ScreenProps<Name extends RouteName> = NativeStackScreenProps<RouteParams, Name>;

declare global {
  namespace ReactNavigation {
    interface RootParamList extends RouteParams {}
  }
}
