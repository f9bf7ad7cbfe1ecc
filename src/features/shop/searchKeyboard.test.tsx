/*
 * Checks that both searches make room for a keyboard that came up before there were any results.
 * The keyboard and the measured place are faked: a spy records the listeners, the test tells them
 * of a keyboard, and only then types a text.
 */
import { NavigationContainer } from '@react-navigation/native';
import { signedInStore } from '@test/store';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Keyboard, type KeyboardEvent, Platform, StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import type { ScreenProps } from '@/navigation/types';
import { SearchProducts } from './components/discover/SearchProducts';
import { SearchProductsScene } from './screens/SearchProductsScene';

/**
 * The scene takes only goBack from its props, so the cast may leave out the rest.
 */
const page = { navigation: { goBack() {} } } as unknown as ScreenProps<'searchProducts'>;

test.each([
  ["a page's search", <SearchProducts key="part">{null}</SearchProducts>],
  ['the search for workouts', <SearchProductsScene key="page" {...page} />],
])('%s finds its results a place above the keyboard that is already up', async (_, search) => {
  // Must come before the render, or the listeners added while mounting would not be recorded.
  const listen = jest.spyOn(Keyboard, 'addListener');
  // The place starts at 100 and is 700 high, so it ends at 800. A keyboard with its top at 500
  // covers the lowest 300 of it.
  const measureInWindow: View['measureInWindow'] = (tell) => tell(0, 100, 390, 700);
  jest.spyOn((View as unknown as { prototype: View }).prototype, 'measureInWindow').mockImplementation(measureInWindow);
  await render(
    <Provider store={await signedInStore()}>
      <NavigationContainer>{search}</NavigationContainer>
    </Provider>,
  );
  const keyboard = { endCoordinates: { screenY: 500, height: 300 } };
  await act(async () => {
    for (const [event, tell] of listen.mock.calls) if (event === 'keyboardDidShow') tell(keyboard as KeyboardEvent);
  });
  await fireEvent.changeText(screen.getByPlaceholderText('Search'), 'squat');
  await screen.findByText('Living-room legs', {}, { timeout: 10_000 });
  // The padding equals the covered part, 800 - 500 = 300. One view must have it on Android, and
  // none on another platform.
  const raised = screen.container.queryAll(({ props }) => StyleSheet.flatten(props.style)?.paddingBottom === 300);
  expect(raised).toHaveLength(Platform.OS === 'android' ? 1 : 0);
});
