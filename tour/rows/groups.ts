/*
 * Builds the rows for the group pages. Most pass just an id from `demoSocialIds` or nothing at
 * all, while the rows for a group's own page and its edit form first load the runners' group
 * through the store. `shareCard` works through shared state instead: it sets the current group and
 * then returns the page.
 */
import { demoSocialIds } from '../../sandbox/social/demoIds';
import type { TourRow, TourStore } from '../types';

const { runners, lifters, padel, city } = demoSocialIds;

/** As the lists hand it over: they know who is its admin. */
const loadRunners = async ({ dispatch }: TourStore) =>
  dispatch((await import('@/store/groups/group/actions')).loadGroup(runners));

/**
 * The order matters: the current group is set before the page is handed back, so it is in place by
 * the first render. What is set is an object with nothing but the id.
 */
const shareCard = async ({ dispatch }: TourStore) => {
  dispatch((await import('@/store/groups/group/actions')).setCurrentGroup({ id: runners }));
  return (await import('../pages/GroupSharePage')).GroupSharePage;
};

/**
 * Sets the flag as soon as it is called, so the guide does not cover the tab, and then returns the
 * screen to open.
 */
const tab = async (screen: string) => {
  (await import('@/ui/tutorial/tutorialFlags')).tutorialShown('social');
  return { screen };
};

/**
 * The same route serves groups in different situations, and the id decides which: `padel` offers
 * to join, `lifters` has no posts and `city` shows its challenge. Swapping ids between rows would
 * break their `shows`.
 */
export const groups: TourRow[] = [
  {
    name: 'groups',
    edition: 'pelno',
    route: 'socialStart',
    in: 'social',
    // Keep the arrow function. `tab` does its work at once, so a bare call here would set the flag
    // while the table is being built.
    params: () => tab('SocialGroups'),
    shows: 'Barbell club',
  },
  {
    name: 'groups-empty',
    edition: 'pelno',
    who: 'new',
    route: 'socialStart',
    in: 'social',
    // Same call as in `groups`; the different text comes from `who: 'new'`.
    params: () => tab('SocialGroups'),
    shows: 'New group',
  },
  {
    name: 'group',
    edition: 'pelno',
    route: 'group',
    in: 'social',
    // If the load gives null or undefined, the page still gets an object with the id, the same
    // shape that the other `group` rows pass.
    params: async (store) => ({ group: (await loadRunners(store)) ?? { id: runners } }),
    shows: 'Sunrise run on Saturday',
  },
  {
    name: 'group-outsider',
    edition: 'pelno',
    route: 'group',
    in: 'social',
    params: { group: { id: padel } },
    shows: 'Join group',
  },
  {
    name: 'group-quiet',
    edition: 'marvo',
    route: 'group',
    params: { group: { id: lifters } },
    shows: 'No one has posted yet',
  },
  {
    name: 'group-large',
    edition: 'pelno',
    route: 'group',
    in: 'social',
    params: { group: { id: city } },
    shows: 'City challenge',
  },
  {
    name: 'group-new',
    edition: 'pelno',
    route: 'createGroup',
    in: 'social',
    shows: 'What do you want to call your group?',
  },
  {
    name: 'group-edit',
    edition: 'fendra',
    route: 'createGroup',
    in: 'fendrasocial',
    // The form for a new group and the one for editing share a route, and `existingGroup` tells
    // them apart. A null from the load becomes undefined, the same as leaving the parameter out.
    params: async (store) => ({ existingGroup: (await loadRunners(store)) ?? undefined }),
    shows: 'Change the name of your group.',
  },
  {
    name: 'group-invite',
    edition: 'pelno',
    route: 'groupInvite',
    in: 'social',
    params: { id: runners },
    shows: 'Oskar Nyman',
  },
  { name: 'groups-discover', edition: 'pelno', route: 'discoverGroups', in: 'social', shows: 'Popular groups' },
  { name: 'groups-discover-vollaro', edition: 'vollaro', route: 'discoverGroups', in: 'social', shows: 'Barbell club' },
  { name: 'groups-popular', edition: 'pelno', route: 'popularGroups', in: 'social', shows: 'City challenge' },
  { name: 'groups-latest', edition: 'pelno', route: 'latestGroups', in: 'social', shows: 'Open water' },
  {
    name: 'groups-search',
    edition: 'pelno',
    route: 'searchGroups',
    in: 'social',
    shows: 'Search for a group by its name.',
  },
  {
    name: 'group-share',
    edition: 'pelno',
    component: shareCard,
    shows: 'Share',
  },
];
