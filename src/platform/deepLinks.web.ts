import type * as Phone from './deepLinks';

/** A browser takes an app link after the hash: `/#pelno://social`. */
export const onDeepLink: typeof Phone.onDeepLink = (listener) => {
  const take = () => {
    const url = location.hash.slice(1);
    if (!url) return;
    history.replaceState(history.state, '', location.pathname + location.search);
    listener(url);
  };
  take();
  window.addEventListener('hashchange', take);
  return () => window.removeEventListener('hashchange', take);
};
