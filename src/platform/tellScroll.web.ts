import type * as Phone from './tellScroll';

/** A browser puts a page that was hidden back to where it was scrolled, and tells nobody. */
export const tellScroll: typeof Phone.tellScroll = (view) => {
  const node: unknown = view?.getScrollableNode();
  if (node instanceof HTMLElement) node.dispatchEvent(new Event('scroll'));
};
