import type * as Phone from './entrance';

const { dataset } = document.documentElement;

export const findOpening: typeof Phone.findOpening = async (store) => {
  const address = new URL(location.href);
  const name = address.searchParams.get('screen');
  if (!name) return undefined;

  // A reload is then an ordinary start.
  address.searchParams.delete('screen');
  history.replaceState(null, '', address);

  try {
    const { prepareEntry } = await import('@tour/open');
    const opening = await prepareEntry(name, store);
    return { ...opening, onOpened: () => Object.assign(dataset, { tour: 'ready' }) };
  } catch (error) {
    // biome-ignore lint/suspicious/noConsole: the browser tests fail on it.
    console.error(`The tour could not open "${name}".`, error);
    dataset.tour = 'failed';
    return undefined;
  }
};
