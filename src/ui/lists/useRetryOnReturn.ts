import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

/** Tries a failed load again when its screen comes back into view: the connection may be back, too. */
export function useRetryOnReturn(failed?: boolean, retry?: () => unknown): void {
  const navigation = use(NavigationContext);
  const onFocus = useEffectEvent(() => failed && retry?.());
  useEffect(() => navigation?.addListener('focus', () => void onFocus()), [navigation]);
}
