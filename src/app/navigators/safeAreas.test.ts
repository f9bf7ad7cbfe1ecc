/*
 * Swaps every registry screen for one that prints its own insets, then compares a page inside a
 * tab with one opened over the tab bar.
 */
import { mountApp } from '@test/app';
import { playEdition } from '@test/device';

test("the tab bar makes room for the system's own, and a screen over it does so itself", async () => {
  playEdition('pelno');
  const { initialWindowMetrics, useSafeAreaInsets } = await import('react-native-safe-area-context');
  // Changed in place before the app mounts, so that the first measurements already hold these
  // numbers.
  Object.assign(initialWindowMetrics?.insets ?? {}, { top: 47, bottom: 34 });
  const registry = await import('../registry/registry');
  const { Text } = await import('react-native');
  const { createElement } = await import('react');
  const Insets = () => {
    const { top, bottom } = useSafeAreaInsets();
    return createElement(Text, null, `${top} and ${bottom}`);
  };
  jest.spyOn(registry, 'screenEntry').mockReturnValue(async () => Insets);

  const { screen, actions } = await mountApp('pelno', { who: 'demo' });
  // `TabBar` passes the top on and sets the bottom from 34 to 0.
  await screen.findByText('47 and 0', undefined, { timeout: 20_000 });
  actions.statistics_settings();
  await screen.findByText('47 and 34', undefined, { timeout: 20_000 });
});
