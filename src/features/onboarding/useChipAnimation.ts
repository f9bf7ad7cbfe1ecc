import { LayoutAnimation } from 'react-native';
import { useReducedMotion } from '@/ui/motion/useReducedMotion';

/** Gives the function to call just before chips come, go or move. */
export function useChipAnimation(): () => void {
  const reducedMotion = useReducedMotion();
  return () => {
    if (reducedMotion) return;
    LayoutAnimation.configureNext({
      duration: 300,
      create: { type: 'linear', property: 'scaleXY' },
      update: { type: 'linear', property: 'scaleX' },
      delete: { type: 'linear', property: 'scaleXY' },
    });
  };
}
