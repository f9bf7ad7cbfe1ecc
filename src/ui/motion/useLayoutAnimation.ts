import { LayoutAnimation } from 'react-native';
import { useReducedMotion } from './useReducedMotion';

/** Call what it returns just before a change, and the layout eases into its new shape. */
export function useLayoutAnimation(): (duration?: number) => void {
  const reducedMotion = useReducedMotion();
  return (duration = 200) => {
    if (!reducedMotion) LayoutAnimation.configureNext(LayoutAnimation.create(duration, 'easeInEaseOut', 'opacity'));
  };
}
