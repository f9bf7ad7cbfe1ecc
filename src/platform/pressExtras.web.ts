import type { KeyboardEvent, MouseEvent } from 'react';
import type * as Phone from './pressExtras';

export const pressExtras: typeof Phone.pressExtras = ({ onSpace, onLongPress }) => ({
  onKeyDown(event: KeyboardEvent) {
    if (!onSpace || event.key !== ' ' || event.target !== event.currentTarget) return;
    event.preventDefault();
    if (!event.repeat) onSpace();
  },
  // A right click or the menu key is a long press. A held finger also opens the context menu, but has counted already.
  onContextMenu(event: MouseEvent<Element, PointerEvent>) {
    if (!onLongPress || event.nativeEvent.pointerType === 'touch') return;
    event.preventDefault();
    event.stopPropagation();
    onLongPress();
  },
});
