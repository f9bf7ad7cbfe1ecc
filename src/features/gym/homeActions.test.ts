/** @edition ostavo */
import { mountApp } from '@test/app';
import { pressAlertButton } from '@test/device';
import { fireEvent, waitFor } from '@testing-library/react-native';
import { callApi } from '@/api/callApi';
import { ConnectToGymService } from '@/api/me/ConnectToGymService';
import { config } from '@/config/config';

// One button is pressed three times: a cancelled question leaves the member on the home page, an
// accepted one leads to the gym connection, and after connecting the same button opens the
// booking.
test('classes open for customers of the booking system, and the others are asked to connect their gym', async () => {
  // Set before the app is mounted, because the button is left out of the page while gym bookings
  // are off.
  Object.assign(config, { enableGymBookings: true, gymId: 37 });
  const { screen, path, store } = await mountApp('ostavo', { entry: 'home-ostavo' });
  const book = await screen.findByRole('button', { name: 'Book' }, { timeout: 40_000 });

  await fireEvent.press(book);
  // The question comes only after the credentials have been looked for, so the press is tried
  // until it succeeds.
  await waitFor(() => pressAlertButton('Cancel'));
  expect(path()).toMatch(/homeScene$/);
  await fireEvent.press(book);
  await waitFor(() => pressAlertButton('Connect'));
  await waitFor(() => expect(path()).toMatch(/gym_connection$/));

  // From another phone, so that this one holds no credentials, as after a sign-out.
  await callApi(store.dispatch, ConnectToGymService.connect(37, 'me', 'demo-password'));
  await fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  await fireEvent.press(await screen.findByRole('button', { name: 'Book' }));
  await waitFor(() => expect(path()).toMatch(/brp_booking_start/));
});
