import type * as Phone from './touchScrolling';

const MARK = 'data-touch-scrolling';

// The gesture handler writes `touch-action: none` on the list, again at every update.
const rule = document.createElement('style');
rule.textContent = `[${MARK}] { touch-action: pan-y !important; }`;

export const keepTouchScrolling: typeof Phone.keepTouchScrolling = (list) => {
  const node: unknown = list?.getScrollableNode();
  if (!(node instanceof HTMLElement) || node.hasAttribute(MARK)) return;
  document.head.append(rule);
  node.setAttribute(MARK, '');
  // The list locks its scrolling while a row is held. The browser must then leave the touch to the drag.
  const leaveToDrag = (event: TouchEvent) => {
    if (event.cancelable && getComputedStyle(node).overflowY === 'hidden') event.preventDefault();
  };
  node.addEventListener('touchmove', leaveToDrag, { passive: false });
};
