import { GroupTab } from '@/features/groups/components/GroupTab';
import { Screen } from '@/ui/layout/Screen';
import { demoSocialIds } from '../../sandbox/social/demoIds';

/** A group's feed with the composer at its head, as challenges and programs show it. */
export const GroupSharePage = () => (
  <Screen edges={['top']}>
    <GroupTab group={{ id: demoSocialIds.runners }} />
  </Screen>
);
