import type { ComponentType } from 'react';
import type { StackName } from '@/app/stacks/stack';
import type { EditionId } from '@/config/editions';
import type { RouteName, RouteParams } from '@/navigation/types';
import type { AppStore } from '@/store/store';

export type TourStore = Pick<AppStore, 'dispatch' | 'getState'>;

/** `demo` has a few months of history and `new` has none; `onboarding` is the new account right after signing up. */
export type Visitor = 'demo' | 'new' | 'onboarding' | 'loginLater' | 'signedOut';

interface Common {
  /** Opened by `/?screen=<name>`. */
  name: string;
  edition: EditionId;
  /** The demo account unless given. */
  who?: Visitor;
  /** A text that proves that it has drawn. */
  shows: string;
  /** For a screen without any text: `shows` is the label of one of its controls. */
  byLabel?: boolean;
}

type Params<Name extends RouteName> = RouteParams[Name] | ((store: TourStore) => Promise<RouteParams[Name]>);

type ToRoute<Name extends RouteName> = {
  route: Name;
  /** The tab or stack to open it in, also one that the edition does not show. By default the first that holds it. */
  in?: StackName;
} & (undefined extends RouteParams[Name] ? { params?: Params<Name> } : { params: Params<Name> });

interface ToComponent {
  /** For what no route shows. It is drawn as a screen over the tabs. */
  component: (store: TourStore) => Promise<ComponentType>;
}

export type RouteRow = Common & { [Name in RouteName]: ToRoute<Name> }[RouteName];

export type TourRow = RouteRow | (Common & ToComponent);
