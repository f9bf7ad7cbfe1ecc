/*
 * Checks that the exercise list makes room for the keyboard on Android and adds no padding of its
 * own elsewhere. Layout and keyboard are both simulated, so the expected padding follows from the
 * numbers given here.
 */
import { NavigationContainer } from '@react-navigation/native';
import { signedInStore } from '@test/store';
import { act, render, screen } from '@testing-library/react-native';
import { Keyboard, type KeyboardEvent, Platform, StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { setWorkoutAsCurrent } from '@/store/logging/currentWorkout';
import { newBlock } from './exerciseRows';
import { LogExercisesScene } from './screens/LogExercisesScene';

test('the keyboard pushes the list of exercises up on Android, as iOS does by itself', async () => {
  // Records the listeners that the screen registers, so that the test can call them itself. It has
  // to come before the render.
  const listen = jest.spyOn(Keyboard, 'addListener');
  // Below the bar, down to the window's end.
  const measureInWindow: View['measureInWindow'] = (tell) => tell(0, 100, 390, 700);
  jest.spyOn((View as unknown as { prototype: View }).prototype, 'measureInWindow').mockImplementation(measureInWindow);
  const store = await signedInStore();
  store.dispatch(setWorkoutAsCurrent({ status: 'template', workout_order: [newBlock(1)] }));
  await render(
    <Provider store={store}>
      <NavigationContainer>
        <LogExercisesScene />
      </NavigationContainer>
    </Provider>,
  );
  // The measured view ends at 100 + 700 = 800 and the keyboard begins at 500, which leaves 300
  // covered.
  const keyboard = { endCoordinates: { screenY: 500, height: 300 } };
  await act(async () => {
    for (const [event, tell] of listen.mock.calls) if (event === 'keyboardDidShow') tell(keyboard as KeyboardEvent);
  });
  // Looks for the padding in the flattened styles, since a style prop may be a nested array.
  const raised = screen.container.queryAll(({ props }) => StyleSheet.flatten(props.style)?.paddingBottom === 300);
  expect(raised).toHaveLength(Platform.OS === 'android' ? 1 : 0);
});
