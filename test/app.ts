import type { Visitor } from '@tour/types';
import { onTestEnd } from './cleanup';
import { playEdition } from './device';

// The first mount of an edition loads the whole app and, with an empty cache, compiles it too.
jest.setTimeout(300_000);

/**
 * Draws the whole app, as an edition: at an entry of the tour, or at the start that a visitor gets.
 * Loading the modules takes a while, so they are kept for as long as the edition stays the same.
 */
export async function mountApp(edition: string, at: { entry: string } | { who: Visitor }) {
  if (edition !== globalThis.testEdition) playEdition(edition);
  // The app answers to the sandbox in its own time, outside `act`.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });

  let testEnded = false;
  onTestEnd(() => {
    testEnded = true;
  });

  const { createElement } = await import('react');
  const { render } = await import('@testing-library/react-native/pure');
  const { startStore } = await import('./store');
  const { setLocale } = await import('@/i18n/strings');
  const { prepareEntry } = await import('@tour/open');
  const { signInAs } = await import('@tour/signIn');
  const { navigationRef } = await import('@/navigation/AppNavigation');
  const { ReactNavigationActions: actions } = await import('@/navigation/ReactNavigationActions');
  const { focusedNavigators } = await import('@/navigation/visibleNavigators');
  const { Root } = await import('@/app/Root');
  const { painted } = await import('@/lib/afterPaint');

  await setLocale('en');
  const store = await startStore();
  const opening = 'entry' in at ? await prepareEntry(at.entry, store) : void (await signInAs(at.who, store));
  // Jest does not stop a test that ran out of time, and its app would then share the navigation with the next one's.
  if (testEnded) throw new Error('The test ended before the app was drawn.');
  const drawing = render(createElement(Root, { store, opening }));
  onTestEnd(async () => {
    (await drawing).unmount();
    // Frames that the app has asked for still come, and after the file's last test Jest has no clock for them.
    await painted();
  });
  const screen = await drawing;

  /** The routes in focus, from the root inwards: "tabs/social/friend". */
  const path = () =>
    focusedNavigators(navigationRef.getRootState())
      .map(({ routes, index }) => routes[index]?.name)
      .reverse()
      .join('/');

  return { store, screen, actions, path, navigationRef };
}
