/*
 * Shows one group, which useGroup loads from the record in the route. A loaded group gives either
 * its bare posts, in compact mode, or the full page with a collapsing header, tabs and a menu;
 * without one, a loading or a failed state stands in. GroupPage is mounted only with a group at
 * hand, so its hooks never have to deal with a missing one. The edition flags decide which tabs
 * and menu rows exist.
 */
import type { SocialGroupRecord } from '@/api/groups/records';
import { OSTAVO, QN } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { strings } from '@/i18n/strings';
import { textOf } from '@/lib/text';
import { useSubmit } from '@/lib/useSubmit';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { RouteParams } from '@/navigation/types';
import { leaveGroup } from '@/store/groups/group/actions';
import { useAppDispatch } from '@/store/hooks';
import { TopBar } from '@/ui/bars/TopBar';
import { BusyCover } from '@/ui/feedback/BusyCover';
import { CollapsingTabs } from '@/ui/headers/CollapsingTabs';
import { inTab } from '@/ui/headers/TabScrollView';
import { Screen } from '@/ui/layout/Screen';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { GroupButtons, GroupHeader } from '../components/group/GroupHeader';
import { GroupTabFlowView } from '../components/group/GroupTabFlowView';
import { MembersView } from '../components/group/MembersView';
import { useNotificationSwitch } from '../components/group/NotificationSheet';
import { useGroup } from '../components/group/useGroup';

/**
 * These are worked out once, when the module loads, so they must not depend on anything that
 * changes while the app runs. QN loses workouts, members and invitations; Ostavo loses just the
 * workouts.
 */
const hasWorkouts = !isWL(OSTAVO) && !isWL(QN);
const hasMembers = !isWL(QN);
const canInvite = !isWL(QN);

/** A group's page. Ostavo's social tab shows only its posts, without the header. */
export function GroupScene({ route: { params } }: { route: { params: RouteParams['group'] } }) {
  const { group, isOpen, failed, gone, reload } = useGroup(params.group);
  if (group && params.compactMode) {
    return <GroupTabFlowView type="postitems" groupId={group.id} isOpen={isOpen} isMember={group.is_member} />;
  }
  // The right to edit is read from the record in the route and not from the loaded group.
  // Comparing with true means that a record without is_admin gives no edit row.
  if (group) return <GroupPage group={group} isOpen={isOpen} canEdit={params.group.is_admin === true} />;

  // This point is reached only without a group, so a failure while a group is present leaves the
  // page standing.
  const state = failed ? <FailedState gone={gone} onRetry={reload} /> : <LoadingState />;
  if (params.compactMode) return state;
  return (
    <Screen>
      <TopBar title={textOf(params.group.name)} />
      {state}
    </Screen>
  );
}

interface PageProps {
  group: SocialGroupRecord;
  isOpen: boolean;
  canEdit: boolean;
}

function GroupPage({ group, isOpen, canEdit }: PageProps) {
  const dispatch = useAppDispatch();
  const { isOn, toggle } = useNotificationSwitch(group);
  // Both halves of this are used: run is the menu's action, and busy lays the cover over the page
  // until the submit ends.
  const leave = useSubmit(() => dispatch(leaveGroup(group.id)));

  // A row that does not apply becomes false and is filtered out below, which keeps the order of
  // the others. In QN, a member who cannot edit gets two rows: leave, and the notification switch.
  const menu = [
    canInvite && {
      title: strings('social.invite_to_group'),
      action: () => ReactNavigationActions.groupInvite({ id: group.id }),
    },
    { title: strings('social.leave_group'), action: leave.run },
    { title: strings(isOn ? 'social.toggle_notifications_off' : 'social.toggle_notifications_on'), action: toggle },
    canEdit && {
      title: strings('social.edit_group'),
      action: () => ReactNavigationActions.createGroup({ existingGroup: group }),
    },
  ].filter((item) => !!item);

  // Both feeds share these props and differ only in type. The members list gets the same inTab
  // scroll component, so each tab scrolls in the way CollapsingTabs expects.
  const feed = { groupId: group.id, isOpen, isMember: group.is_member, renderScrollComponent: inTab };
  const tabs = [
    { title: strings('social.flow'), render: () => <GroupTabFlowView {...feed} type="postitems" /> },
    hasWorkouts && {
      title: strings('social.workouts'),
      render: () => <GroupTabFlowView {...feed} type="groupitems" />,
    },
    hasMembers && {
      title: strings('social.group.members'),
      render: () => <MembersView group={group} isOpen={isOpen} renderScrollComponent={inTab} />,
    },
  ].filter((tab) => !!tab);

  return (
    <>
      <CollapsingTabs
        title={textOf(group.name)}
        picture={group.image}
        tabs={tabs}
        buttons={<GroupButtons group={group} menu={menu} />}
      >
        <GroupHeader group={group} />
      </CollapsingTabs>
      {leave.busy ? <BusyCover title={strings('saving')} /> : null}
    </>
  );
}
