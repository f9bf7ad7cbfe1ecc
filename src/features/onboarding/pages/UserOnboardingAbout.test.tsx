/*
 * Checks that the page can be passed before the user record is there without overwriting anything,
 * and that it saves the record's values once they have come.
 */
import { sandbox } from '@test/sandbox';
import { signedInStore } from '@test/store';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { setLocale } from '@/i18n/strings';
import { loadUser, resetState } from '@/store/user/actions';
import { UserOnboardingAbout } from './UserOnboardingAbout';

test('"Next" saves nothing over a record that has not come yet, and then what it says', async () => {
  await setLocale('en');
  const store = await signedInStore();
  // Empties the user again after signing in, so the page starts without a record.
  store.dispatch(resetState());
  const handleNext = jest.fn();
  await render(
    <Provider store={store}>
      <UserOnboardingAbout handleNext={handleNext} handleClose={jest.fn()} />
    </Provider>,
  );
  // Collects the preferences text of each save sent so far, oldest first.
  const saved = async () => (await sandbox.requests('me/preferences')).map(({ form }) => form.preferences);
  const passed = (times: number) => waitFor(() => expect(handleNext).toHaveBeenCalledTimes(times));

  await sandbox.rule({ path: 'user/me$', status: 500 });
  await fireEvent.press(screen.getByText('Next'));
  await passed(1);
  // The first save carries an empty list: blank fields must not go out as values.
  expect(await saved()).toEqual(['[]']);

  await act(() => store.dispatch(loadUser()));
  await fireEvent.press(await screen.findByText('Next'));
  await passed(2);
  // Index 1 is the second save, now with the loaded gender and country.
  expect((await saved())[1]).toContain('{"key":"gender","value":"female"},{"key":"country","value":"SE"}');
});
