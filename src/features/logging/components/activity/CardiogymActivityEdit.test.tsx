/*
 * Mounts the row editor in a navigation container with the back button's listeners caught in a
 * list, then plays a back press by calling the newest one.
 */
import { NavigationContainer } from '@react-navigation/native';
import { signedInStore } from '@test/store';
import { act, render, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { BackHandler } from 'react-native';
import { Provider } from 'react-redux';
import { CardiogymActivityEdit } from './CardiogymActivityEdit';

test("Android's back button closes the row editor and not the screen below, and keeps the row", async () => {
  const listeners: Parameters<typeof BackHandler.addEventListener>[1][] = [];
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_event, listener) => {
    listeners.push(listener);
    return { remove: () => void listeners.splice(listeners.indexOf(listener), 1) };
  });
  // Expected back unchanged at the end.
  const row = { activity_id: 1, activity: 'Rowing machine', duration: 600 };
  const callback = jest.fn();
  const store = await signedInStore();
  const form = (editor: ReactNode) => (
    <Provider store={store}>
      <NavigationContainer>{editor}</NavigationContainer>
    </Provider>
  );
  // The container is mounted first and the editor after it. Mounted together, a child's effects
  // would run before its parent's, and the last listener might not be the editor's.
  const { rerender } = await render(form(null));
  await rerender(form(<CardiogymActivityEdit activity={row} callback={callback} />));
  // On Android the newest listener is asked first, and returning true keeps the older ones from
  // being called.
  await act(() => expect(listeners.at(-1)?.({} as never)).toBe(true));
  await waitFor(() => expect(callback).toHaveBeenCalledWith({ activity: row }));
});
