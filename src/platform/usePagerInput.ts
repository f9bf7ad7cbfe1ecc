import type { RefObject } from 'react';
import type { View } from 'react-native';

export interface PagerInput {
  /** A sideways drag with the mouse. */
  onTurn: (pages: -1 | 1) => void;
  /** The left or right arrow key. */
  onStep: (items: -1 | 1) => void;
}

/** What a row of swiped pages needs from a mouse and a keyboard. A finger needs nothing. */
export function usePagerInput(_pager: RefObject<View | null>, _input: PagerInput): void {}
