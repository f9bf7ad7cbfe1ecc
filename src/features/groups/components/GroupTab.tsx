import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { GroupReference } from '@/api/groups/records';
import { useDiscardQuestion } from '@/features/common/useDiscardQuestion';
import { useLeftBehind } from '@/features/common/useLeftBehind';
import { GroupFlowView } from '@/features/social/components/GroupFlowView';
import { strings } from '@/i18n/strings';
import { setCurrentGroup } from '@/store/groups/group/actions';
import { isOpenGroup } from '@/store/groups/state';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { emptyPost, FlowShareCard, type PostDraft } from './FlowShareCard';

interface Props {
  group: GroupReference;
}

/** The feed of a group that belongs to a challenge or program. */
export function GroupTab({ group }: Props) {
  const isFocused = useIsFocused();
  // Tabs are mounted unseen. A post that was left behind waits until this one is looked at.
  const [wasSeen, setWasSeen] = useState(isFocused);
  if (isFocused && !wasSeen) setWasSeen(true);
  return wasSeen ? <GroupFeed group={group} /> : null;
}

/** What it opens may make another group the open one. */
function GroupFeed({ group }: Props) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const { typed, leave } = useLeftBehind<PostDraft>(`post in tab ${group.id}`);
  // Here, so that it is still there when another group has been the open one.
  const [draft, setDraft] = useState(typed ?? emptyPost);
  const isOpen = useAppSelector(({ social }) => isOpenGroup(social, group.id));

  useEffect(() => {
    if (isFocused) dispatch(setCurrentGroup(group));
  }, [dispatch, group, isFocused]);

  // While it is the open one, the card asks.
  useDiscardQuestion(!isOpen && (draft.text.trim() !== '' || draft.images.length > 0), draft.sending);
  if (!isOpen) return null;
  return (
    <GroupFlowView
      filterable
      empty_flow_text={strings('social.empty_group_flow')}
      scrollViewProps={{
        ListHeaderComponent: (
          <>
            <FlowShareCard group={group} draft={draft} onChange={setDraft} onFailed={() => leave(draft)} />
            <SectionHeader title={strings('social.flow')} />
          </>
        ),
      }}
    />
  );
}
