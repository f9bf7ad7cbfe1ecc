/*
 * Draws nearly every screen as a page that prints its insets and asks for a light clock, then
 * opens screens over it and reads which status bar style the rendered tree holds.
 */
import { mountApp } from '@test/app';
import { playEdition } from '@test/device';
import { eventually } from '@test/store';

test("pages keep clear of the system's bars, unless the tab bar does so, and an iPhone's clock is light on dark ones", async () => {
  playEdition('pelno');
  const { initialWindowMetrics, useSafeAreaInsets } = await import('react-native-safe-area-context');
  Object.assign(initialWindowMetrics?.insets ?? {}, { top: 47, bottom: 34 });
  const registry = await import('../registry/registry');
  const { Text } = await import('react-native');
  const { createElement } = await import('react');
  const { FocusAwareStatusBar } = await import('@/ui/bars/FocusAwareStatusBar');
  const DarkPage = () => {
    const { top, bottom } = useSafeAreaInsets();
    const clock = createElement(FocusAwareStatusBar, { barStyle: 'light-content' });
    return createElement(Text, null, `${top} and ${bottom}`, clock);
  };
  // These two draw nothing and ask for no clock style, so what is seen while they are open comes
  // from the navigators.
  jest
    .spyOn(registry, 'screenEntry')
    .mockImplementation((name) => async () => (/^(Blank|InfoLightbox)$/.test(name) ? () => null : DarkPage));

  const { screen, actions, navigationRef } = await mountApp('pelno', { who: 'demo' });
  // The distinct styles in the whole tree, so `['light']` also proves that no other style is set
  // beside it.
  const clocks = () => [
    ...new Set(screen.container.queryAll(({ props }) => props.statusBarStyle).map(({ props }) => props.statusBarStyle)),
  ];
  await screen.findByText('47 and 0', undefined, { timeout: 20_000 });
  await eventually(() => expect(clocks()).toEqual(['light']));
  actions.info_lightbox({ data: { text: '' } });
  await eventually(() => expect(navigationRef.getCurrentRoute()?.name).toBe('info_lightbox'));
  // The lightbox is an overlay with the page still visible behind it, so the clock must stay as
  // that page set it.
  expect(clocks()).toEqual(['light']);
  actions.blank();
  // Blank covers the page, so the light style must not linger.
  await eventually(() => expect(clocks()).toEqual(['dark']));
  actions.statistics_settings();
  await screen.findByText('47 and 34', undefined, { timeout: 20_000 });
});
