/** @edition ostavo */
import { mountApp } from '@test/app';
import { pressAlertButton } from '@test/device';
import { fireEvent, waitFor } from '@testing-library/react-native';
import { config } from '@/config/config';
import { BRP_UPDATE_USER } from '@/store/brp/reducer';

test('classes open for customers of the booking system, and the others are asked to connect their gym', async () => {
  Object.assign(config, { enableGymBookings: true, gymId: 12 });
  const { screen, path, store } = await mountApp('ostavo', { entry: 'home-ostavo' });
  const book = await screen.findByRole('button', { name: 'Book' }, { timeout: 40_000 });

  await fireEvent.press(book);
  pressAlertButton('Cancel');
  expect(path()).toMatch(/homeScene$/);
  await fireEvent.press(book);
  pressAlertButton('Connect');
  await waitFor(() => expect(path()).toMatch(/gym_connection$/));

  store.dispatch(
    BRP_UPDATE_USER({ brpData: { customer_id: '7001', access_token: 'token', expire_date: '2099-01-01' } }),
  );
  await fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  await fireEvent.press(await screen.findByRole('button', { name: 'Book' }));
  await waitFor(() => expect(path()).toMatch(/brp_booking_start/));
});
