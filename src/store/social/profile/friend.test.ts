import { phone, pressAlertButton } from '@test/device';
import { testFaults } from '@test/faultTable';
import { sandbox } from '@test/sandbox';
import { signedInStore } from '@test/store';
import { demoSocialIds } from '../../../../sandbox/social/demoIds';
import { demoTemplateIds } from '../../../../sandbox/workouts/demoIds';
import { loadFendraUser } from '../../gym/actions';
import type { AppStore } from '../../store';
import { acceptCopyRequest, getCopyRequest, shareWorkout } from '../../workouts/copyRequests';
import {
  loadUser,
  loadUser_nostate,
  refreshItem,
  sendBoostAndReloadItem,
  sendFollowRequest,
  sendUnfollowRequest,
} from './actions';

const { post, copyRequest } = demoSocialIds;
const friend = (store: AppStore) => store.getState().friend;

test("profiles are kept side by side, and a boost changes only its item in its member's list", async () => {
  const store = await signedInStore();
  await Promise.all([store.dispatch(loadUser('3')), store.dispatch(loadUser(4))]);
  const before = friend(store).streamitems;
  await store.dispatch(sendBoostAndReloadItem(post, true, 3));

  const changed = friend(store).streamitems[3]?.filter((item, index) => item !== before[3]?.[index]);
  expect(changed).toMatchObject([{ id: post, object: { pepped: true } }]);
  expect(friend(store).streamitems[4]).toBe(before[4]);
});

test.each([
  ['accepting a request', sendFollowRequest, 11, 'is_friend'],
  ['withdrawing a request', sendUnfollowRequest, 14, 'none'],
])('%s reloads the profile', async (_case, action, id, friendship) => {
  const store = await signedInStore();
  await store.dispatch(action(id));
  expect(friend(store).users[id]?.friendship).toBe(friendship);
});

test('a profile is found by the id that was asked for, whatever its reply says', async () => {
  const store = await signedInStore();
  await sandbox.rule({ path: 'profile', body: { result: { user: { id: 'odd', username: 'maja' } } } });
  await store.dispatch(loadUser(3));
  expect(friend(store).users[3]).toMatchObject({ id: 3, username: 'maja' });
});

test('a profile that cannot be loaded is left from its alert', async () => {
  const store = await signedInStore();
  const leave = jest.fn();
  await store.dispatch(loadUser(9999, leave));
  expect(leave).not.toHaveBeenCalled();
  pressAlertButton();
  expect(leave).toHaveBeenCalled();
});

test('a workout is sent, and is received only once', async () => {
  const { dispatch } = await signedInStore();
  expect(await dispatch(shareWorkout(3, 'workout', demoTemplateIds.fullBody))).toBe(true);
  expect(await dispatch(getCopyRequest(copyRequest))).toMatchObject({ sender: { first_name: 'Maja' } });
  expect(await dispatch(acceptCopyRequest(copyRequest, 'Maja'))).toEqual({ template_id: expect.any(Number) });

  expect(await dispatch(acceptCopyRequest(copyRequest, 'Maja'))).toBeUndefined();
  await sandbox.rule({ path: 'accept', drop: true, times: 3 });
  expect(await dispatch(acceptCopyRequest(copyRequest, 'Maja'))).toBeUndefined();
  expect(phone.alerts.map(({ title }) => title)).toEqual(['Already received', 'Whoops!']);
});

test('a received workout whose answer was lost is found', async () => {
  const { dispatch } = await signedInStore();
  const { object } = (await dispatch(getCopyRequest(copyRequest))) ?? {};
  const accept = () => dispatch(acceptCopyRequest(copyRequest, object?.title ?? ''));
  await sandbox.rule({ path: 'accept', drop: true, afterwards: true });
  expect(await accept()).toBeUndefined();
  expect(await accept()).toEqual({ template_id: expect.any(Number) });
});

const prepare = (store: AppStore) => Promise.all([loadUser(3), loadFendraUser()].map(store.dispatch));

testFaults({
  loadUser: { path: 'profile', action: () => loadUser(3, () => {}), prepare },
  loadUser_nostate: { path: 'profile', action: () => loadUser_nostate(3) },
  refreshItem: { path: 'streamitem', action: () => refreshItem(post, 3), prepare },
  shareWorkout: { path: 'copyrequest', action: () => shareWorkout(3, 'workout', 1), readsNothing: true },
  getCopyRequest: { path: 'copyrequest', action: () => getCopyRequest(copyRequest) },
  acceptCopyRequest: { path: 'copyrequest', action: () => acceptCopyRequest(copyRequest, 'Maja') },
  loadFendraUser: { path: 'fendra/user', action: loadFendraUser, prepare },
});
