/*
 * Hands `area` three tables that work together: loaders by screen name, screen names by route, and
 * the routes that a screen leads to. A loader runs its dynamic import only when called and then
 * picks one named export, so the export has to keep its name. `leadsTo` has screens as keys but
 * routes as values.
 */
import * as routes from '../stacks/groups';
import { area } from './area';

export const social = area({
  screens: {
    Social: () => import('@/features/social/screens/SocialScene').then((m) => m.SocialScene),
    FendraSocial: () => import('@/features/social/screens/FendraSocial').then((m) => m.FendraSocial),
    FriendScene: () => import('@/features/social/screens/FriendScene').then((m) => m.FriendScene),
    FriendsView: () => import('@/features/social/screens/FriendsView').then((m) => m.FriendsView),
    CommentsScene: () => import('@/features/social/screens/CommentsScene').then((m) => m.CommentsScene),
    BoostsScene: () => import('@/features/social/screens/BoostsScene').then((m) => m.BoostsScene),
    StreamItemScene: () => import('@/features/social/screens/StreamItemScene').then((m) => m.StreamItemScene),
    // A card rather than a scene: no route in this table points at it, and it has no entry in
    // `leadsTo`.
    FlowPostCard: () => import('@/features/social/components/cards/FlowPostCard').then((m) => m.FlowPostCard),
  },
  routes: {
    socialStart: 'Social',
    friend: 'FriendScene',
    friends: 'FriendsView',
    comments: 'CommentsScene',
    boosts: 'BoostsScene',
    stream_item: 'StreamItemScene',
  },
  leadsTo: {
    Social: routes.feed,
    FendraSocial: routes.feed,
    FriendScene: routes.feed,
    StreamItemScene: routes.feed,
    FriendsView: ['friend'],
    CommentsScene: ['friend', 'notation', 'group'],
    BoostsScene: ['friend'],
  },
});
