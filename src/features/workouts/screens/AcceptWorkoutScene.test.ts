/*
 * Accepts one copy request in the mounted app, then opens another on the same route, and checks
 * that the success message of the first does not show over the second.
 */
import { mountApp } from '@test/app';
import { fireEvent } from '@testing-library/react-native';
import { strings } from '@/i18n/strings';
import { demoSocialIds } from '../../../../sandbox/social/demoIds';

test('a request that is opened is not shown as accepted because an earlier one was', async () => {
  const { screen, actions } = await mountApp('pelno', { entry: 'accept-workout' });
  await screen.findByText('Maja sent you a workout.', {}, { timeout: 40_000 });
  await fireEvent.press(screen.getByText(strings('workout.accept')));
  await screen.findByText(strings('workout.workout_ready_run'));

  // The next id up stands for a request that the screen should report as gone.
  actions.accept_workout({ id: demoSocialIds.copyRequest + 1 });
  await screen.findByText(strings('kit.gone'));
  expect(screen.queryByText(strings('workout.workout_ready_run'))).toBeNull();
}, 60_000);
