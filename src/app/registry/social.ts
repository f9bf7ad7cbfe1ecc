import { notBuilt } from '@/lib/notBuilt';
import { area } from './area';

export const social = area({
  screens: {
    Social: notBuilt('Social'),
    FendraSocial: notBuilt('FendraSocial'),
    FriendScene: notBuilt('FriendScene'),
    FriendsView: notBuilt('FriendsView'),
    CommentsScene: notBuilt('CommentsScene'),
    BoostsScene: notBuilt('BoostsScene'),
    StreamItemScene: notBuilt('StreamItemScene'),
  },
  routes: {
    socialStart: 'Social',
    friend: 'FriendScene',
    friends: 'FriendsView',
    comments: 'CommentsScene',
    boosts: 'BoostsScene',
    stream_item: 'StreamItemScene',
  },
});
