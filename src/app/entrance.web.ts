import type { InitialState } from '@react-navigation/native';
import { navigationRef } from '@/navigation/AppNavigation';
import type * as Phone from './entrance';

const { dataset } = document.documentElement;

/** In development a changed text or colour reloads the page, which then stays where it was. */
function keepPlace(): { state: InitialState } | undefined {
  addEventListener('pagehide', () => {
    const state = navigationRef.getRootState();
    if (state) sessionStorage.setItem('place', JSON.stringify(state));
  });
  const [visit] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
  const place = visit?.type === 'reload' && sessionStorage.getItem('place');
  return place ? { state: JSON.parse(place) } : undefined;
}

export const findOpening: typeof Phone.findOpening = async (store) => {
  const place = __DEV__ ? keepPlace() : undefined;
  const address = new URL(location.href);
  const name = address.searchParams.get('screen');
  if (!name) return place;

  // A member's reload is then an ordinary start.
  if (!__DEV__) {
    address.searchParams.delete('screen');
    history.replaceState(null, '', address);
  }

  try {
    const { prepareEntry } = await import('@tour/open');
    const opening = await prepareEntry(name, store);
    return { ...opening, ...place, onOpened: () => Object.assign(dataset, { tour: 'ready' }) };
  } catch (error) {
    // biome-ignore lint/suspicious/noConsole: the browser tests fail on it.
    console.error(`The tour could not open "${name}".`, error);
    dataset.tour = 'failed';
    return undefined;
  }
};
