import type { GroupReference } from '@/api/social/groupRecords';
import { FlowShareCard } from '@/features/groups/components/FlowShareCard';
import { GroupFlowView } from '@/features/social/components/GroupFlowView';
import { strings } from '@/i18n/strings';
import { SectionHeader } from '@/ui/lists/SectionHeader';

/** Where those who follow a program write to each other. */
export const MeetUp = ({ group }: { group: GroupReference }) => (
  <GroupFlowView
    filterable
    empty_flow_text={strings('social.empty_group_flow')}
    scrollViewProps={{
      ListHeaderComponent: (
        <>
          <FlowShareCard group={group} />
          <SectionHeader title={strings('social.flow')} />
        </>
      ),
    }}
  />
);
