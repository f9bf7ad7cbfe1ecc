/*
 * Checks the two things that a payment page adds to a plain web page: it leaves its route when its
 * process is gone, and it reports use when a screen reader is on. The first needs a real navigator
 * with a screen beneath, since the proof is in the routes that remain.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo, AppState, Text } from 'react-native';
import { navigationRef } from '@/navigation/AppNavigation';
import { PaymentPage } from './PaymentPage';

let mockView: { onRenderProcessGone: () => void };
jest.mock('react-native-webview', () => ({
  WebView: (props: typeof mockView) => {
    mockView = props;
    return null;
  },
}));

const { Navigator, Screen } = createNativeStackNavigator();
const Checkout = () => <Text>Book</Text>;
const onUse = jest.fn();
const Payment = () => <PaymentPage uri="https://example.com/pay" label="Payment" onUse={onUse} />;

test('a payment page that the system has dropped closes, since from its start it could be paid again', async () => {
  await render(
    <NavigationContainer ref={navigationRef}>
      <Navigator>
        <Screen name="checkout" component={Checkout} />
        <Screen name="payment" component={Payment} />
      </Navigator>
    </NavigationContainer>,
  );
  await act(async () => navigationRef.navigate('payment' as never));
  // The route closes only after `isInFront()` resolves, so the app is made to look active first.
  Object.assign(AppState, { currentState: 'active' });
  await act(async () => mockView.onRenderProcessGone());
  expect(screen.queryByText('Retry')).toBeNull();
  // Navigating had put "payment" on top of "checkout", so one route left means that the page has
  // closed.
  expect(navigationRef.getRootState()?.routes).toHaveLength(1);
});

test('a screen reader presses without a touch, so a page that is heard counts as used', async () => {
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValueOnce(true);
  await render(
    <NavigationContainer>
      <Navigator>
        <Screen name="payment" component={Payment} />
      </Navigator>
    </NavigationContainer>,
  );
  // Whether a reader is on is answered by a promise, so the call comes some time after the first
  // drawing.
  await waitFor(() => expect(onUse).toHaveBeenCalled());
});
