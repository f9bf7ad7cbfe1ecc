let session = 0;
const endListeners = new Set<() => void>();

/**
 * Ties work to the member who is signed in now. If they sign out first, the returned promise never settles,
 * so whatever waits for it is cancelled: no dispatch, alert, navigation or retry can reach the next member.
 */
export function inSession<T>(work: Promise<T>): Promise<T> {
  const begun = session;
  return new Promise((resolve, reject) => {
    work.then(
      (value) => begun === session && resolve(value),
      (error) => begun === session && reject(error),
    );
  });
}

/** The wait between two tries. It does not outlive the session. */
export const pause = (ms: number): Promise<void> => inSession(new Promise((resolve) => setTimeout(resolve, ms)));

/** For whatever holds a member's data outside the store. Returns the function that removes the listener. */
export function onSessionEnd(listener: () => void): () => void {
  endListeners.add(listener);
  return () => void endListeners.delete(listener);
}

export function endSession(): void {
  session += 1;
  for (const listener of endListeners) listener();
}
