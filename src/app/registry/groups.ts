import { notBuilt } from '@/lib/notBuilt';
import * as routes from '../stacks/groups';
import { area } from './area';

export const groups = area({
  screens: {
    GroupScene: notBuilt('GroupScene'),
    CreateGroupScene: notBuilt('CreateGroupScene'),
    GroupInviteScene: notBuilt('GroupInviteScene'),
    DiscoverGroupsScene: notBuilt('DiscoverGroupsScene'),
    PopularGroupsScene: notBuilt('PopularGroupsScene'),
    LatestGroupsScene: notBuilt('LatestGroupsScene'),
    SearchGroupsScene: notBuilt('SearchGroupsScene'),
    ChatDetailsScene: notBuilt('ChatDetailsScene'),
    ChatImage: notBuilt('ChatImage'),
    NotificationsScene: notBuilt('NotificationsScene'),
  },
  routes: {
    group: 'GroupScene',
    createGroup: 'CreateGroupScene',
    groupInvite: 'GroupInviteScene',
    discoverGroups: 'DiscoverGroupsScene',
    popularGroups: 'PopularGroupsScene',
    latestGroups: 'LatestGroupsScene',
    searchGroups: 'SearchGroupsScene',
    chat: 'ChatDetailsScene',
    ChatImage: 'ChatImage',
    notificationsStart: 'NotificationsScene',
  },
  leadsTo: {
    GroupScene: routes.feed,
  },
});
