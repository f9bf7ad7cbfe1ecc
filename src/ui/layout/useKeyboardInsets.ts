import { createContext, use } from 'react';
import { useIsInView } from '../lists/useReturn';

/** True in what makes room for the keyboard by itself. */
export const HasKeyboardRoom = createContext(false);

/** For a scroll view's `automaticallyAdjustKeyboardInsets`: iOS would also move one that lies beneath a popup. */
export function useKeyboardInsets(): boolean {
  const isInView = useIsInView();
  return !use(HasKeyboardRoom) && isInView;
}
