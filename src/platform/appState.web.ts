import type * as Phone from './appState';

export const onAppStateChange: typeof Phone.onAppStateChange = (listener) => {
  const onVisibility = () => listener(document.visibilityState === 'hidden' ? 'background' : 'active');
  const onLeave = () => listener('background');
  document.addEventListener('visibilitychange', onVisibility);
  window.addEventListener('pagehide', onLeave);
  return () => {
    document.removeEventListener('visibilitychange', onVisibility);
    window.removeEventListener('pagehide', onLeave);
  };
};

/** A browser can always read its storage, so nobody has to wait. */
export const isInFront: typeof Phone.isInFront = async () => {};
