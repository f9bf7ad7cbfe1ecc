/*
 * Runs imports, gym logins and service settings against the sandbox service, with a real store and
 * recorded dialogs. The sandbox can drop a request before it takes effect or only its answer
 * afterwards, and the tests rely on that difference. Imports started by a login are not awaited by
 * it, so their effects are polled for with `eventually`.
 */
import { phone } from '@test/device';
import { sandbox } from '@test/sandbox';
import { eventually, signedInStore } from '@test/store';
import { callApi } from '@/api/callApi';
import { toPreferenceList, UserService } from '@/api/user/UserService';
import { appEvents } from '@/lib/appEvents';
import { connectToGym, triggerImports } from './actions';
import { clearImportedData, saveImportSettings } from './connections';

/**
 * Must be called before the import is dispatched, since events are not replayed. The returned
 * array keeps filling as summaries come in.
 */
function watchImports(): (string | undefined)[] {
  const summaries: (string | undefined)[] = [];
  appEvents.on('activityImported', (summary) => summaries.push(summary));
  return summaries;
}

test('a gym login imports the visits and shows on the user; a wrong password does neither', async () => {
  const { dispatch, getState } = await signedInStore();
  const summaries = watchImports();
  const logged = jest.fn();
  appEvents.on('activityLogged', logged);

  // The password holds `&` and `=`, so if it went into the form unencoded it would add a second
  // `password` field with the right value.
  expect(await dispatch(connectToGym(37, 'alex', 'wrong&password=demo-password'))).toBe(false);
  expect(phone.alerts).toHaveLength(1);
  expect(await sandbox.requests('v3/import$')).toEqual([]);

  expect(await dispatch(connectToGym(37, 'alex', 'demo-password'))).toBe(true);
  await eventually(() => expect(getState().home.user.import_locations).toMatchObject([{ id: 37 }]));
  await eventually(() => expect(summaries).toEqual(['2 workouts imported.']));
  expect(logged).not.toHaveBeenCalled();
});

test('a gym login whose answer was lost has worked; one that never arrived is not called wrong', async () => {
  const { dispatch } = await signedInStore();
  await sandbox.rule({ path: 'connect$', drop: true });
  expect(await dispatch(connectToGym(37, 'alex', 'demo-password'))).toBe(false);
  expect(phone.alerts).toMatchObject([{ message: expect.stringContaining('Could not connect') }]);
  // With `afterwards` the connection is made and only the answer is lost, so the reloaded user
  // record turns the error into a success.
  await sandbox.rule({ path: 'connect$', drop: true, afterwards: true });
  expect(await dispatch(connectToGym(37, 'alex', 'demo-password'))).toBe(true);
});

test('imported steps are mentioned at most once an hour', async () => {
  const { dispatch } = await signedInStore();
  const summaries = watchImports();
  const start = Date.now();
  const clock = jest.spyOn(Date, 'now');

  for (const [minutes, imported_workouts_count] of [
    [0, 2],
    [30, 0],
    [61, 0],
  ] as const) {
    // At minute 0 both lines appear. At 30 there are only steps, too soon to mention, so no event
    // is sent at all. At 61 the hour has passed and steps appear alone, which leaves two summaries
    // from three imports.
    clock.mockReturnValue(start + minutes * 60_000);
    const result = { imported_workouts_count, imported_step_notations_count: 5 };
    await sandbox.rule({ path: 'v3/import$', body: { result } });
    await dispatch(triggerImports());
  }
  clock.mockRestore();
  expect(summaries).toEqual(['2 workouts imported.\n5 step notations imported.', '5 step notations imported.']);
});

test('the diary is loaded again also when only the answer to a clearing was lost', async () => {
  const { dispatch } = await signedInStore();
  await sandbox.rule({ path: 'externalconnection/data$', drop: true, afterwards: true });
  expect(await dispatch(clearImportedData('fitbit'))).toBe(false);
  await eventually(async () => expect(await sandbox.requests('v\\d/diary')).not.toEqual([]));
});

test("a service's switch leaves the others as another phone has set them since", async () => {
  const { dispatch, getState } = await signedInStore();
  const [steps, weight] = [{ fitbit_autosync_steps: false }, { fitbit_autosync_weight: false }];
  // Sent directly instead of through `saveImportSettings`, to play the other phone. The later save
  // must carry this switch along with its own.
  await callApi(dispatch, UserService.updateUserPreferences(toPreferenceList(steps)));
  expect(await dispatch(saveImportSettings('fitbit', weight))).toBe(true);
  expect(getState().home.user.external_connections?.fitbit?.preferences).toMatchObject({ ...steps, ...weight });
});
