import { useEffect, useEffectEvent } from 'react';
import { unasked } from '@/lib/unasked';
import { onReconnected } from '@/platform/network';
import { useIsInView, useReturn } from './useReturn';

/** Tries again what has failed: at the member's next look at it, and when the connection is back. */
export function useRetryOnReturn(retry?: () => unknown): void {
  const isInView = useIsInView();
  const hasFailed = !!retry;
  const tryAgain = useEffectEvent(() => isInView && retry && unasked(retry));
  useReturn(() => retry?.());
  useEffect(() => (hasFailed ? onReconnected(() => tryAgain()) : undefined), [hasFailed]);
}

/** The same for what can't call a hook, since it only failed meanwhile. It draws nothing. */
export function RetryOnReturn({ retry }: { retry: () => unknown }) {
  useRetryOnReturn(retry);
  return null;
}
