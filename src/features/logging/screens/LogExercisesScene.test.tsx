/*
 * Mounts the app on a prepared workout and checks that the "Move up" accessibility action of the
 * rest row changes the order in the store.
 */
import { mountApp } from '@test/app';
import { eventually } from '@test/store';

test('a screen reader moves a row with an action, in place of the drag', async () => {
  const { screen, store } = await mountApp('kelstad', { entry: 'log-exercises-performed' });
  const placeOfRest = () =>
    store.getState().training.currentWorkout?.workout_order?.findIndex(({ type }) => type === 'rest');
  const rest = await screen.findByRole('button', { name: 'Rest 1m 30s' });
  expect(placeOfRest()).toBe(9);

  const [up] = rest.props.accessibilityActions;
  expect(up.label).toBe('Move up');
  // Sends back the action name the row itself offers, so the test does not depend on its spelling.
  rest.props.onAccessibilityAction({ nativeEvent: { actionName: up.name } });
  await eventually(() => expect(placeOfRest()).toBe(8));
}, 120_000);
