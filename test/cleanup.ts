declare global {
  var testCleanups: (() => unknown)[] | undefined;
}

export function onTestEnd(cleanup: () => unknown): void {
  globalThis.testCleanups = [...(globalThis.testCleanups ?? []), cleanup];
}

export async function runCleanups(): Promise<void> {
  for (const cleanup of globalThis.testCleanups?.splice(0) ?? []) await cleanup();
}
