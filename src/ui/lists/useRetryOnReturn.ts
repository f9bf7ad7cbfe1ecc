import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { unasked } from '@/lib/unasked';

/** Calls back when the screen around it comes into view again. Also works outside a screen, where that never happens. */
export function useRetryOnReturn(retry?: () => unknown): void {
  const navigation = use(NavigationContext);
  const onFocus = useEffectEvent(() => void (retry && unasked(retry)));
  useEffect(() => navigation?.addListener('focus', () => onFocus()), [navigation]);
}
