import { useEffect, useEffectEvent, useState } from 'react';
import { useRetryOnReturn } from './useRetryOnReturn';

interface Held<Result> {
  key: unknown;
  result?: Result;
  loading: boolean;
  failed: boolean;
  gone?: boolean;
}

/**
 * Loads when the screen opens, again when `key` changes, and at the member's next look after a failure. `load` resolves
 * to an action's own answer, and nothing or false means that it failed; null, that what it asked for is gone. Gives the
 * result, and the states as properties of a `List`. Later loads keep the result in view until theirs has come. Null in
 * place of `load` asks for nothing until there is one.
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
  const isWanted = !!load;
  useEffect(() => void (isWanted && open(key)), [key, isWanted]);
  useRetryOnReturn(held.failed && !held.gone ? run : undefined);

  return {
    result: held.result,
    loading: isWanted && held.loading && held.result === undefined,
    failed: held.failed,
    gone: held.gone,
    refreshFailed: held.failed,
    onRefresh: run,
  };
}
