/*
 * Declares the screens for finding, creating and viewing groups, with their routes and the moves
 * between them. Discovery fans out: DiscoverGroupsScene opens the popular, latest and search
 * lists, and each of those leads to group. GroupScene in turn opens the shared feed routes, so a
 * change to that shared list changes what a group can open.
 */
import * as routes from '../stacks/groups';
import { area } from './area';

export const groups = area({
  screens: {
    // Adds createGroup and groupInvite to the feed routes, so inviting or creating happens on top
    // of the group that is showing.
    GroupScene: () => import('@/features/groups/screens/GroupScene').then((m) => m.GroupScene),
    CreateGroupScene: () => import('@/features/groups/screens/CreateGroupScene').then((m) => m.CreateGroupScene),
    GroupInviteScene: () => import('@/features/groups/screens/GroupInviteScene').then((m) => m.GroupInviteScene),
    // Lists group beside the three list routes, so a group can be opened from here directly or by
    // way of a list.
    DiscoverGroupsScene: () =>
      import('@/features/groups/screens/DiscoverGroupsScene').then((m) => m.DiscoverGroupsScene),
    PopularGroupsScene: () => import('@/features/groups/screens/PopularGroupsScene').then((m) => m.PopularGroupsScene),
    LatestGroupsScene: () => import('@/features/groups/screens/LatestGroupsScene').then((m) => m.LatestGroupsScene),
    SearchGroupsScene: () => import('@/features/groups/screens/SearchGroupsScene').then((m) => m.SearchGroupsScene),
    // A component rather than a scene, and no route points to it; it is fetched by screen name.
    FlowShareCard: () => import('@/features/groups/components/FlowShareCard').then((m) => m.FlowShareCard),
  },
  routes: {
    group: 'GroupScene',
    createGroup: 'CreateGroupScene',
    groupInvite: 'GroupInviteScene',
    discoverGroups: 'DiscoverGroupsScene',
    popularGroups: 'PopularGroupsScene',
    latestGroups: 'LatestGroupsScene',
    searchGroups: 'SearchGroupsScene',
  },
  leadsTo: {
    GroupScene: [...routes.feed, 'createGroup', 'groupInvite'],
    GroupInviteScene: ['friend'],
    DiscoverGroupsScene: ['group', 'popularGroups', 'latestGroups', 'searchGroups'],
    PopularGroupsScene: ['group'],
    LatestGroupsScene: ['group'],
    SearchGroupsScene: ['group'],
  },
});
