import type { NavigationState } from '@react-navigation/native';

type State = NavigationState;

const childOf = (state: State, index: number) => {
  const child = state.routes[index]?.state;
  return child?.stale === false ? (child as State) : undefined;
};

/** The navigators around the screen in focus, innermost first. */
export function focusedNavigators(state: State | undefined): State[] {
  return state ? [...focusedNavigators(childOf(state, state.index)), state] : [];
}

/** The navigators that the root's modal screens cover, in the order in which closing those would reveal them. */
export function coveredNavigators(root: State): State[] {
  return Array.from({ length: root.index }, (_, depth) => childOf(root, root.index - 1 - depth)).flatMap(
    focusedNavigators,
  );
}

/** The navigators around a screen, on top or beneath others, innermost first, each with where it lies in it. None once it is gone. */
export function navigatorsAround(state: State | undefined, key: string): { navigator: State; index: number }[] {
  for (const [index, route] of state?.routes.entries() ?? []) {
    const inner = route.key === key ? [] : navigatorsAround(route.state as State | undefined, key);
    if (state && (route.key === key || inner.length > 0)) return [...inner, { navigator: state, index }];
  }
  return [];
}
