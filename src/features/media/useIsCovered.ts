import { useIsFocused } from '@react-navigation/native';
import { useIsUnderOverlay } from '@/platform/overlays';

/** Whether another page, a picker or a dialog lies over the caller's page. */
export function useIsCovered(): boolean {
  const isFocused = useIsFocused();
  return useIsUnderOverlay() || !isFocused;
}
