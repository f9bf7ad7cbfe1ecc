import { StackActions, useNavigation, useRoute } from '@react-navigation/native';

/**
 * Closes the caller's own screen and no other: by now it may be gone, or another may lie on top of it.
 * `before` runs only while the screen is still open, so a double tap answers once.
 */
export function useCloseRoute(): (before?: () => void) => void {
  const navigation = useNavigation();
  const { key } = useRoute();
  const holder = () => {
    const stack = navigation.getState();
    return stack?.routes.some((route) => route.key === key) ? stack.key : undefined;
  };

  return (before) => {
    if (holder()) before?.();
    const target = holder();
    if (target) navigation.dispatch({ ...StackActions.pop(), source: key, target });
  };
}
