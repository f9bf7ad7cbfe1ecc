/*
 * Types into a `HeightField` held by a small form, once per unit, and checks both what it reports
 * in centimetres and what it goes on showing.
 */
import { signedInStore } from '@test/store';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { updateUserPreferences } from '@/store/user/account';
import { HeightField } from './HeightField';

const reported = jest.fn();

/**
 * Feeds each report back in as `value`, as a real form does, so the field must tell its own echo
 * from a new value.
 */
function Form({ stored }: { stored: string }) {
  const [cm, setCm] = useState(stored);
  reported.mockImplementation(setCm);
  return <HeightField placeholder="Height (cm)" value={cm} onChangeText={reported} />;
}

test.each([
  ['inch', 'Height (in)', '180', '70.9', { '70.': '177.8', '70.5': '179.1', '': '', tall: 'tall' }],
  ['cm', 'Height (cm)', '0', '', { '172,5': '172.5', '1,80': '180', tall: 'tall' }],
])('a height is typed in %s and kept in centimetres', async (unit_measures, label, stored, shown, typing) => {
  const store = await signedInStore();
  await store.dispatch(updateUserPreferences({ unit_measures }));
  await render(
    <Provider store={store}>
      <Form stored={stored} />
    </Provider>,
  );
  const field = () => screen.getByPlaceholderText(label);
  expect(field().props.value).toBe(shown);

  for (const [typed, cm] of Object.entries(typing)) {
    await fireEvent.changeText(field(), typed);
    expect(reported).toHaveBeenLastCalledWith(cm);
    // 177.8 cm converts back to 70 inches, so "70." stays only if the typed text is kept.
    expect(field().props.value).toBe(typed);
  }
});
