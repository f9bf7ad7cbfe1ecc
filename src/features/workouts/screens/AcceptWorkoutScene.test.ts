import { mountApp } from '@test/app';
import { eventually } from '@test/store';
import { acceptCopyRequest } from '@/store/friend/copyRequests';
import { demoSocialIds } from '../../../../sandbox/social/demoIds';

test('a request that is opened is not shown as accepted because an earlier one was', async () => {
  const { store, screen, actions } = await mountApp('pelno', { entry: 'accept-workout' });
  await screen.findByText('Maja sent you a workout.', {}, { timeout: 40_000 });
  expect(await store.dispatch(acceptCopyRequest(demoSocialIds.copyRequest))).toBe(true);

  actions.accept_workout({ id: demoSocialIds.copyRequest + 1 });
  await eventually(() => expect(store.getState().friend.acceptCopyRequest.success).toBe(false));
}, 60_000);
