/*
 * Boosts a workout through the rendered view and comments on it through the store, against the
 * sandbox service. It checks that the boost's request carries the workout's own id and that the
 * comment turns up on screen.
 */
import { sandbox } from '@test/sandbox';
import { signedInStore } from '@test/store';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { WorkoutData } from '@/api/diary/records';
import { getNotation_nostate, sendComment } from '@/store/diary/entry/actions';
import { demoEntryIds } from '../../../../../sandbox/diary/demoIds';
import { WorkoutSocial } from './WorkoutSocial';

test("a workout's boosts and comments go by its own number, and not by that of its feed item", async () => {
  // The service answers in its own time, outside `act`.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  const store = await signedInStore();
  const id = demoEntryIds.run;
  const data = (await store.dispatch(getNotation_nostate(id, 'workout'))) as WorkoutData;
  const refreshItem = jest.fn(async () => {});
  await render(
    <Provider store={store}>
      <WorkoutSocial {...{ id, data, refreshItem }} user={{ id: data.user_id }} onRenderKeyboard={() => {}} />
    </Provider>,
  );
  await fireEvent.press(screen.getByRole('switch'));
  // The view calls this only after the boost has succeeded, so the request is on record by the
  // next line.
  await waitFor(() => expect(refreshItem).toHaveBeenCalled());
  expect(await sandbox.requests('POST .*pepp')).toMatchObject([{ path: `/api/v3/workout/${id}/pepp` }]);
  await store.dispatch(sendComment(id, 'workout', 'Well run'));
  await screen.findByText(/Well run/);
});
