import { useEffect, useEffectEvent, useState } from 'react';
import type { Offset } from '@/store/home/kinds';

/** The states and handlers of a list whose first page loads when it opens. `load` tells whether it worked. */
export function usePaging(nextOffset: Offset, load: (offset: number) => Promise<unknown>) {
  const [last, setLast] = useState({ offset: 0, loading: true, failed: false });

  async function run(offset: number) {
    setLast({ offset, loading: true, failed: false });
    const worked = await load(offset);
    setLast({ offset, loading: false, failed: !worked });
  }

  const open = useEffectEvent(() => run(0));
  useEffect(() => void open(), []);

  return {
    reload: () => run(0),
    list: {
      loading: last.loading,
      failed: last.failed,
      onRetry: () => run(last.offset && (nextOffset ?? 0)),
      onEndReached: nextOffset ? () => run(nextOffset) : undefined,
    },
  };
}
