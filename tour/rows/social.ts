/*
 * Lists the rows for the social tab, friends, comments, boosts and group feeds. Demo ids tie the
 * rows to the sandbox's posts and groups. Where a screen depends on state, a function in the row
 * prepares it first: it marks the guide as shown, loads a post or sets the current group, and only
 * then returns the params or the component.
 */
import { demoEntryIds } from '../../sandbox/diary/demoIds';
import { demoSocialIds } from '../../sandbox/social/demoIds';
import type { TourRow, TourStore } from '../types';

const { post, runners, lifters } = demoSocialIds;

/** The guide covers the tab at the first visit. */
const pastTheGuide = (screen?: string) => async () => {
  // The flag is set before the params are returned, so it is in place by the time the caller has
  // them. Called without an argument, the outer function yields { screen: undefined }.
  (await import('@/ui/tutorial/tutorialFlags')).tutorialShown('social');
  return { screen };
};

/**
 * Passes on whatever the dispatch resolves to, which may be nothing; the caller has to allow for
 * that.
 */
const loadPost = async ({ dispatch }: TourStore) =>
  dispatch((await import('@/store/social/feed/actions')).refreshItem_nostate(post));

/**
 * Takes the group id first and the store later, so one function serves several rows. The page is
 * returned without an id, which is why the current group is set in the store beforehand.
 */
const groupFeed = (id: number) => async (store: TourStore) => {
  store.dispatch((await import('@/store/groups/group/actions')).setCurrentGroup({ id }));
  return (await import('../pages/GroupFeedPage')).GroupFeedPage;
};

/**
 * `pastTheGuide()` runs once here but only creates the function; the flag is untouched until that
 * function is called. The guide row writes `params: undefined` after the spread, which removes the
 * function and so leaves the flag alone.
 */
const tab = { route: 'socialStart', in: 'social', params: pastTheGuide() } as const;
/**
 * Rows spread this before their own values, so 'friend-ostavo' can replace the edition.
 */
const profile = { edition: 'pelno', route: 'friend', in: 'social' } as const;

export const social: TourRow[] = [
  { name: 'social', edition: 'pelno', ...tab, shows: 'Sunrise run on Saturday' },
  { name: 'social-guide', edition: 'marvo', ...tab, params: undefined, shows: 'OK' },
  { name: 'social-empty', edition: 'pelno', ...tab, who: 'new', shows: 'add friends by selecting' },
  { name: 'social-friends', edition: 'pelno', ...tab, params: pastTheGuide('SocialFriends'), shows: 'Aino Korhonen' },
  { name: 'social-vollaro', edition: 'vollaro', ...tab, shows: 'Groups' },
  { name: 'social-ostavo', edition: 'ostavo', ...tab, shows: 'Messages' },
  { name: 'social-fendra', edition: 'fendra', ...tab, in: 'fendrasocial', shows: 'Sunrise run on Saturday' },
  { name: 'friends', edition: 'fendra', route: 'friends', params: { isStandAlone: true }, shows: 'Aino Korhonen' },
  { name: 'friend', ...profile, params: { userId: 3 }, shows: 'Following' },
  { name: 'friend-own', ...profile, params: { userId: 1 }, shows: 'minutes trained per week' },
  { name: 'friend-private', ...profile, params: { userId: '14' }, shows: 'Request sent' },
  { name: 'friend-ostavo', ...profile, edition: 'ostavo', params: { userId: 12 }, shows: 'Send message' },
  {
    name: 'comments',
    edition: 'pelno',
    route: 'comments',
    in: 'social',
    params: { id: post, parentType: 'stream_comment', getItemLinkTitle: ({ groupName }) => groupName },
    shows: 'I can bring the coffee',
  },
  {
    name: 'comments-workout',
    edition: 'fendra',
    route: 'comments',
    in: 'notifications',
    params: { id: demoEntryIds.friendWorkout, parentType: 'workout' },
    shows: 'Maja Lindqvist',
  },
  {
    name: 'boosts',
    edition: 'pelno',
    route: 'boosts',
    in: 'social',
    // If no post came back, `boosts` is undefined and nothing throws. The `?.` covers only the
    // post itself: a post without `object` would still throw.
    params: async (store) => ({ boosts: (await loadPost(store))?.object.pepps }),
    shows: 'Jonas Eriksen',
  },
  {
    name: 'stream-item',
    edition: 'marvo',
    route: 'stream_item',
    params: { id: post },
    shows: 'Sunrise run on Saturday',
  },
  { name: 'group-feed', edition: 'pelno', component: groupFeed(runners), shows: 'Sunrise run on Saturday' },
  { name: 'group-feed-empty', edition: 'pelno', component: groupFeed(lifters), shows: 'No one has posted yet' },
];
