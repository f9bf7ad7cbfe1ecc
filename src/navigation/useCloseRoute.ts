import { useRoute } from '@react-navigation/native';
import { closeScreen, isScreenOpen } from './AppNavigation';

/**
 * Closes the caller's own screen and no other: by now it may be gone, or another may lie on top of it.
 * `before` runs only while the screen is still open, so a double tap answers once.
 */
export function useCloseRoute(): (before?: () => void) => void {
  const { key } = useRoute();
  return (before) => {
    if (isScreenOpen(key)) before?.();
    closeScreen(key);
  };
}
