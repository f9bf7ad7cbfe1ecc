import { lazyPart } from '@/ui/lazyPart';

// What other areas show of groups.

export const GroupsView = lazyPart(() => import('./components/lists/GroupsView').then((m) => m.GroupsView), {
  isPage: true,
});

export const GroupPage = lazyPart(() => import('./screens/GroupScene').then((m) => m.GroupScene), { isPage: true });
