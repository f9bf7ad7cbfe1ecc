import { useQuery } from '@tanstack/react-query';
import { serverCache } from '@/api/serverCache';
import { useSubmit } from '@/lib/useSubmit';
import { useRetryOnReturn } from '@/ui/lists/useRetryOnReturn';
import { useReturn } from '@/ui/lists/useReturn';

interface Read<Data> {
  key: readonly unknown[];
  /** Null while something that it needs is still missing. */
  ask: (() => Promise<Data>) | null;
  /** For what hardly changes: what is held is not asked for again when a screen opens. */
  lasting?: boolean;
  /** How long the answer is kept once no screen shows it. */
  keptMs?: number;
}

const MORE_TRIES = 3;
const MINUTE = 60_000;

/**
 * Reads from the gym's booking system, through the cache that all its screens share. What is held stays in view while
 * it is asked for again, and after a failure. `loading`, `failed` and `onRefresh` are made for a `List`.
 */
export function useBrpQuery<Data>({ key, ask, lasting, keptMs = 10 * MINUTE }: Read<Data>) {
  const { data, isLoading, isFetchedAfterMount, isError, refetch } = useQuery(
    {
      queryKey: key,
      queryFn: () => ask?.() ?? Promise.reject(new Error('Asked too early')),
      enabled: !!ask,
      // Without a connection a read fails at once. The cache would else wait for its return, and the page with it.
      networkMode: 'always',
      // The failure shows while it goes on trying, and goes by itself once a try has worked.
      retry: false,
      refetchInterval: ({ state }) => state.status === 'error' && state.errorUpdateCount % (1 + MORE_TRIES) > 0 && 5000,
      refetchOnMount: !lasting,
      // Only the screen in front asks again: see below.
      refetchOnWindowFocus: false,
      gcTime: keptMs,
    },
    serverCache,
  );
  const refresh = useSubmit(() => refetch({ cancelRefetch: false }));
  const lookAgain = () => ask && refetch({ cancelRefetch: false });
  useReturn(() => !lasting && lookAgain());
  useRetryOnReturn(isError ? lookAgain : undefined);
  // The cache calls every try that may bring the first answer a first load.
  const isTryingOn = isLoading && isFetchedAfterMount;
  return {
    data,
    loading: data === undefined && (refresh.busy || (isLoading && !isTryingOn)),
    failed: isError || isTryingOn,
    onRefresh: refresh.run,
  };
}
