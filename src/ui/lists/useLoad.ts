import { useEffect, useEffectEvent, useState } from 'react';

interface Held<Result> {
  key: unknown;
  result?: Result;
  loading: boolean;
  failed: boolean;
  gone?: boolean;
}

/**
 * Loads when the screen opens, and again when `key` changes. `load` resolves to an action's own answer, and nothing or
 * false means that it failed; null, that what it
 * asked for is gone. Gives the result, and the states as properties of a `List`. Later loads keep the result
 * in view until theirs has come. Null in place of `load` asks for nothing.
 */
export function useLoad<Result>(load: (() => Promise<Result | null | undefined>) | null, key?: unknown) {
  const [latest, setLatest] = useState<Held<Result>>({ key, loading: true, failed: false });
  // What came for another key says nothing of this one.
  const held: Held<Result> = latest.key === key ? latest : { key, loading: true, failed: false };

  async function run(): Promise<void> {
    if (!load) return;
    const attempt = { key, result: held.result, loading: true, failed: false };
    setLatest(attempt);
    const answer = await load();
    const outcome = { key, result: answer || held.result, loading: false, failed: !answer, gone: answer === null };
    // A later attempt has an answer of its own to wait for.
    setLatest((newest) => (newest === attempt ? outcome : newest));
  }

  const open = useEffectEvent((_key: unknown) => run());
  useEffect(() => void open(key), [key]);

  return {
    result: held.result,
    loading: !!load && held.loading && held.result === undefined,
    failed: held.failed,
    gone: held.gone,
    refreshFailed: held.failed,
    onRefresh: run,
  };
}
