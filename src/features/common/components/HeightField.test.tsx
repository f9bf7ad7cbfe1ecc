import { signedInStore } from '@test/store';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { updateUserPreferences } from '@/store/user/account';
import { HeightField } from './HeightField';

const reported = jest.fn();

function Form() {
  const [cm, setCm] = useState('180');
  reported.mockImplementation(setCm);
  return <HeightField placeholder="Height (cm)" value={cm} onChangeText={reported} />;
}

test('a height is typed in inches and kept in centimetres', async () => {
  const store = await signedInStore();
  await store.dispatch(updateUserPreferences({ unit_measures: 'inch' }));
  await render(
    <Provider store={store}>
      <Form />
    </Provider>,
  );
  const field = () => screen.getByPlaceholderText('Height (in)');
  expect(field().props.value).toBe('70.9');

  for (const [typed, cm] of [
    ['70.', '177.8'],
    ['70.5', '179.1'],
    ['', ''],
    ['tall', 'tall'],
  ] as const) {
    await fireEvent.changeText(field(), typed);
    expect(reported).toHaveBeenLastCalledWith(cm);
    expect(field().props.value).toBe(typed);
  }
});
