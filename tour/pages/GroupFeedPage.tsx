import { PushedPage } from '@/features/common/components/PushedPage';
import { GroupFlowView } from '@/features/social/components/GroupFlowView';
import { strings } from '@/i18n/strings';

/** A group's feed as a challenge or a program shows it. */
export function GroupFeedPage() {
  return (
    <PushedPage title={strings('social.flow')} edges={['top']}>
      <GroupFlowView filterable empty_flow_text={strings('social.empty_group_flow')} />
    </PushedPage>
  );
}
