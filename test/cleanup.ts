declare global {
  var testCleanups: (() => unknown)[] | undefined;
}

export function onTestEnd(cleanup: () => unknown): void {
  globalThis.testCleanups = [...(globalThis.testCleanups ?? []), cleanup];
}

/** Last in, first out: an app that outlived its store's session would go on asking, and sign the next test out. */
export async function runCleanups(): Promise<void> {
  for (const cleanup of globalThis.testCleanups?.splice(0).reverse() ?? []) await cleanup();
}
