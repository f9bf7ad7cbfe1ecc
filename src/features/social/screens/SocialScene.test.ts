/*
 * Runs the mounted app through a visit to the friends tab and back, and checks that the feed gains
 * the new item on top without losing its older pages or its place in the paging.
 */
import { mountApp } from '@test/app';
import { eventually } from '@test/store';

test('the feed tells of a friend who was added in the next tab, and keeps what was scrolled to', async () => {
  const { actions, store } = await mountApp('pelno', { entry: 'social' });
  const { sendFollowRequest } = await import('@/store/social/friends/actions');
  const { loadStreamActivities } = await import('@/store/social/feed/actions');
  const feed = () => store.getState().social;
  const ids = () => feed().streamitems.map(({ id }) => id);
  // The first page must have arrived before its last id can ask for the second.
  await eventually(() => expect(ids()).toHaveLength(10));
  await store.dispatch(loadStreamActivities(feed().streamitemsLastId));
  const [before, next] = [ids(), feed().streamitemsLastId];

  actions.jump('SocialFriends');
  await store.dispatch(sendFollowRequest(11));
  actions.jump('SocialFlow');
  await eventually(() => expect(feed().streamitems[0]?.type).toBe('friend'));
  // The new item takes the first place, so the rest must equal the earlier ids.
  expect(ids().slice(1)).toEqual(before);
  expect(feed().streamitemsLastId).toBe(next);
});
