let isRunning = false;

/** Starts what the app does by itself, such as another try at the member's return. Its loads tell of no failure. */
export function unasked<Result>(start: () => Result): Result {
  isRunning = true;
  try {
    return start();
  } finally {
    isRunning = false;
  }
}

export const isUnasked = (): boolean => isRunning;
