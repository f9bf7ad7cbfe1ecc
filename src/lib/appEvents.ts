/** What the member logs and what an import brings are told apart: only the first is scrolled to. */
export type AppEvent =
  'activityLogged' | 'activityImported' | 'refreshTokens' | 'reloadUnreadNotifications' | 'leftWorkEnded';

type Listener = (payload?: string) => void;

const listeners = new Map<AppEvent, Set<Listener>>();

/** Connects areas that do not call each other. */
export const appEvents = {
  emit(event: AppEvent, payload?: string): void {
    for (const listener of [...(listeners.get(event) ?? [])]) listener(payload);
  },

  /** Returns the function that removes the listener. */
  on(event: AppEvent, listener: Listener): () => void {
    const registered = listeners.get(event) ?? new Set();
    listeners.set(event, registered.add(listener));
    return () => void registered.delete(listener);
  },
};
