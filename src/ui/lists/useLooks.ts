import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

/** Calls back again and again, but not while another tab or screen is in front. */
export function useLooks(look: () => void, everyMs: number): void {
  // A part that no screen holds has none.
  const navigation = use(NavigationContext);
  const onLook = useEffectEvent(look);

  useEffect(() => {
    let timer: ReturnType<typeof setInterval> | undefined;
    const stop = () => clearInterval(timer);
    const start = () => {
      stop();
      timer = setInterval(() => onLook(), everyMs);
    };
    if (navigation?.isFocused() ?? true) start();
    const endings = [stop, navigation?.addListener('focus', start), navigation?.addListener('blur', stop)];
    return () => {
      for (const end of endings) end?.();
    };
  }, [navigation, everyMs]);
}
