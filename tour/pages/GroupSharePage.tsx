import { FlowShareCard } from '@/features/groups/parts';
import { GroupFlowView } from '@/features/social/components/GroupFlowView';
import { Screen } from '@/ui/layout/Screen';
import { demoSocialIds } from '../../sandbox/social/demoIds';

/** A group's feed with the composer at its head, as challenges and programs show it. */
export const GroupSharePage = () => (
  <Screen>
    <GroupFlowView
      filterable
      scrollViewProps={{ ListHeaderComponent: <FlowShareCard group={{ id: demoSocialIds.runners }} /> }}
    />
  </Screen>
);
