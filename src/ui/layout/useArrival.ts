import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

/**
 * Whether to draw a card that may come late. One that is new waits for the member's next visit, since it would push what
 * is below it from under their finger. While the page `isHeld` out of sight, it comes in at once.
 */
export function useArrival(isThere: boolean, isHeld = false): boolean {
  const mayCome = !useIsFocused() || isHeld;
  const [isIn, setIsIn] = useState(isThere);
  if (mayCome && isIn !== isThere) setIsIn(isThere);
  return isIn && isThere;
}
