import { useNavigation, useNavigationState, useRoute } from '@react-navigation/native';

/** Whether this is the first screen of a bottom tab. */
export function useIsTabStart(): boolean {
  const navigation = useNavigation();
  const { key } = useRoute();
  const isFirst = useNavigationState((state) => state.routes[0]?.key === key);
  return isFirst && navigation.getParent()?.getState().type === 'tab';
}
