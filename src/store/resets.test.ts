import { signedInStore } from '@test/store';
import { updateCurrentWorkout } from './logging/currentWorkout';
import { newWorkoutFormat, putWorkoutTemplateInState } from './player/actions';
import { resetState } from './user/actions';

test('after a crash, what can be loaded again goes, and an unsaved workout stays', async () => {
  const { dispatch, getState } = await signedInStore();
  dispatch(putWorkoutTemplateInState({ id: 7, title: 'Legs' }));
  dispatch(newWorkoutFormat(7));
  dispatch(updateCurrentWorkout({ title: 'My draft' }));
  const { home, training } = getState();

  dispatch(resetState());
  expect(getState()).toMatchObject({
    auth: { isLoggedIn: true },
    home: { activeWorkouts: home.activeWorkouts, workoutTemplates: home.workoutTemplates },
    training: { currentWorkout: training.currentWorkout },
  });
  expect(getState().home.user.id).toBeUndefined();
  expect(home.activeWorkouts).toHaveProperty('7');
});
