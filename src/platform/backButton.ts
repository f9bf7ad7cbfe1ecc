export interface BackTarget {
  canGoBack(): boolean;
  goBack(): void;
  /** Calls the listener after every navigation. Returns the function that stops that. */
  subscribe(listener: () => void): () => void;
}

/** Lets the platform's back controls close screens. On phones the navigators see to that themselves. */
export const connectBackButton =
  (_target: BackTarget): (() => void) =>
  () => {};
