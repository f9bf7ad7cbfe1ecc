/*
 * Follows the number of wake locks as screens are opened over a workout's page and closed again,
 * then completes the workout and checks when the store review is requested. The order of the steps
 * matters, as each count depends on what is on top at that moment.
 */
import { mountApp } from '@test/app';
import { phone } from '@test/device';
import { requestReview } from 'expo-store-review';

test('the page keeps the phone awake while it is in view, and asks for a review only when its completion screen is finished', async () => {
  const { screen, path, actions } = await mountApp('pelno', { entry: 'workout-figures' });
  const { fireEvent, waitFor } = await import('@testing-library/react-native/pure');
  const button = (name: string) => screen.findByRole('button', { name }, { timeout: 10_000 });

  await button('Save as performed');
  actions.fullscreenVideo({ video: {} });
  // The video covers the page, so the page gives up its lock. The loop below opens its screens
  // over this video, which makes each count of 1 their own.
  await waitFor(() => expect(phone.wakeLocks).toBe(0));
  // Members also train by these.
  for (const open of [() => actions.exercise_lightbox({ exercise: {} }), () => actions.pdf_viewer({ src: '' })]) {
    open();
    await waitFor(() => expect(phone.wakeLocks).toBe(1));
    actions.pop();
    await waitFor(() => expect(phone.wakeLocks).toBe(0));
  }
  actions.pop();
  // With the video gone the page is in view again and takes its lock back.
  await waitFor(() => expect(phone.wakeLocks).toBe(1));

  await fireEvent.press(await button('Save as performed'));
  const done = await button('Done');
  // The completion screen replaces the page within the same route, so the lock is still held, and
  // the review has to wait for its button.
  expect(phone.wakeLocks).toBe(1);
  expect(requestReview).not.toHaveBeenCalled();

  await fireEvent.press(done);
  await waitFor(() => expect(requestReview).toHaveBeenCalledTimes(1));
  await waitFor(() => expect(phone.wakeLocks).toBe(0));
  // Finishing must also leave the route, not merely return to the workout's page.
  expect(path()).not.toMatch(/workout$/);
});
