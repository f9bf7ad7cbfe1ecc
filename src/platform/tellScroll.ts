/** A scroll view, or a list. */
export interface Scrollable {
  getScrollableNode(): unknown;
}

/** Only a browser moves a page by itself. */
export const tellScroll = (_view: Scrollable | null): void => {};
