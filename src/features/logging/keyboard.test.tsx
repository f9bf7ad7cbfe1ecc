import { NavigationContainer } from '@react-navigation/native';
import { signedInStore } from '@test/store';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Keyboard, type KeyboardEvent, Platform, StyleSheet } from 'react-native';
import { Provider } from 'react-redux';
import { setWorkoutAsCurrent } from '@/store/logging/currentWorkout';
import { newBlock } from './exerciseRows';
import { LogExercisesScene } from './screens/LogExercisesScene';

test('the keyboard pushes the list of exercises up on Android, as iOS does by itself', async () => {
  const listen = jest.spyOn(Keyboard, 'addListener');
  const store = await signedInStore();
  store.dispatch(setWorkoutAsCurrent({ status: 'template', workout_order: [newBlock(1)] }));
  await render(
    <Provider store={store}>
      <NavigationContainer>
        <LogExercisesScene />
      </NavigationContainer>
    </Provider>,
  );
  const page = screen.root;
  if (!page) throw new Error('Nothing was drawn.');
  await fireEvent(page, 'layout', { persist() {}, nativeEvent: { layout: { y: 0, height: 800 } } });
  const keyboard = { duration: 0, easing: 'keyboard', endCoordinates: { screenY: 500, height: 300 } };
  await act(async () => {
    for (const [event, tell] of listen.mock.calls) if (event === 'keyboardDidShow') tell(keyboard as KeyboardEvent);
  });
  const { paddingBottom = 0 } = StyleSheet.flatten(screen.root?.props.style);
  expect(paddingBottom).toBe(Platform.OS === 'android' ? 300 : 0);
});
