/*
 * Turns the stored members and applications into one flat list of headings and people, and lets
 * admins act on them. Loading goes through the store, the selectors read from it, and memberRows
 * orders the rows anew at each render. Admin actions pass through change, which reloads the list
 * if one fails. The store may be holding another group's members, so without isOpen the list stays
 * empty and loads nothing.
 */
import type { ComponentProps } from 'react';
import type { GroupApplication, GroupMember, SocialGroupRecord } from '@/api/groups/records';
import type { LastId, SocialUser } from '@/api/social/records';
import { brand } from '@/config/style';
import { displayName } from '@/features/common/displayName';
import { UserView } from '@/features/social/components/UserView';
import { useFeedLoad } from '@/features/social/useFeedLoad';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { confirm } from '@/store/dialogs';
import {
  acceptGroupApplication,
  getGroupMembers,
  loadGroupApplications,
  makeAdminOfGroup,
  rejectGroupApplication,
  removeFromGroup,
} from '@/store/groups/members/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/user/selectors';
import { List } from '@/ui/lists/List';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import type { MenuItem } from '@/ui/sheets/BottomMenu';

interface Props {
  group: SocialGroupRecord;
  /** Whether the store holds this group's members. Another group's screen may lie on top. */
  isOpen: boolean;
  renderScrollComponent?: ComponentProps<typeof List>['renderScrollComponent'];
}

/**
 * The three shapes are told apart by which key is there, so a row must carry just one of them.
 */
type Row = { heading: string } | { application: GroupApplication } | { member: GroupMember };

/** Applications first, which only admins get; then the admins, then all others. */
function memberRows(members: readonly GroupMember[], applications?: readonly GroupApplication[]): Row[] {
  // To others, a heading without names says that there is nobody.
  const isPlain = !applications && members.length > 0;
  // With applications given, an empty part vanishes with its heading. Without them, and with three
  // members of whom none is an admin, the admin heading still stands, with no rows under it. With
  // no members at all there are no rows either, so the list is empty.
  const part = (heading: string, rows: Row[]): Row[] => (rows.length > 0 || isPlain ? [{ heading }, ...rows] : []);
  // Boolean makes a missing is_admin count as false; compared directly, such a member would fall
  // out of both parts.
  const rowsOf = (areAdmins: boolean) =>
    members.filter(({ is_admin }) => Boolean(is_admin) === areAdmins).map((member) => ({ member }));
  return [
    ...(applications
      ? part(
          strings('social.applications'),
          applications.map((application) => ({ application })),
        )
      : []),
    ...part(strings('social.group.admin'), rowsOf(true)),
    ...part(strings('social.group.members'), rowsOf(false)),
  ];
}

/**
 * The prefix keeps application 7 apart from the member whose user id is 7, as both can be in the
 * list at once.
 */
function keyOf(row: Row): string {
  if ('heading' in row) return row.heading;
  return 'member' in row ? String(row.member.user.id) : `application ${row.application.id}`;
}

/** Who belongs to the group. Its admins let others in, and have a menu for each member. */
export function MembersView({ group, isOpen, renderScrollComponent }: Props) {
  const { id: groupId, is_admin: isAdmin, is_member: isMember } = group;
  const dispatch = useAppDispatch();
  // Keeps admins from getting a menu on their own row, so they cannot remove themselves here.
  const myId = useAppSelector((state) => selectUser(state).id);
  const members = useAppSelector((state) => state.social.groupMembers);
  const applications = useAppSelector((state) => state.social.groupApplications);
  const next = useAppSelector((state) => state.social.groupMembersNextOffset);

  // No page means the first one, at offset 0. Only then are an admin's applications fetched too,
  // and they are awaited before the members without a look at the result. Later pages bring
  // members alone.
  const load = async (page?: LastId, keepsRest?: boolean) => {
    // Without the applications there are still the members.
    if (!page && isAdmin) await dispatch(loadGroupApplications(groupId));
    return dispatch(getGroupMembers(groupId, Number(page ?? 0), keepsRest));
  };
  const paging = useFeedLoad(next, isOpen ? load : null, isOpen && `member ${isMember}`);

  /** What fails has often been done by another admin, so the list shows how things stand. */
  async function change(work: Promise<boolean>) {
    // The work has begun before it gets here; false as its result is what counts as failure.
    if (!(await work)) await paging.onRefresh();
  }

  async function remove(user: SocialUser) {
    const title = strings('social.remove');
    const question = strings('social.remove_from_group_question', { name: displayName(user) });
    if (await confirm(title, question, { yes: title, destructive: true })) {
      await change(dispatch(removeFromGroup(groupId, user.id)));
    }
  }

  // An application can be rejected or accepted, a member removed or made admin. Removing asks
  // first; the other three start at the press.
  const menuOf = (row: Exclude<Row, { heading: string }>): MenuItem[] =>
    'application' in row
      ? [
          {
            title: strings('social.reject'),
            color: brand.colors.error,
            action: () => void change(dispatch(rejectGroupApplication(row.application.id, groupId))),
          },
          {
            title: strings('social.accept'),
            action: () => void change(dispatch(acceptGroupApplication(row.application.id, groupId))),
          },
        ]
      : [
          { title: strings('social.remove'), color: brand.colors.error, action: () => void remove(row.member.user) },
          {
            title: strings('social.make_admin'),
            action: () => void change(dispatch(makeAdminOfGroup(groupId, row.member.user.id))),
          },
        ];

  return (
    <List
      {...paging}
      data={isOpen ? memberRows(members, isAdmin ? applications : undefined) : []}
      keyExtractor={keyOf}
      renderItem={({ item: row }) => {
        // Headings carry no user, so they must be dealt with before the user is read below.
        if ('heading' in row) return <SectionHeader title={row.heading} />;
        const { user } = 'member' in row ? row.member : row.application;
        return (
          <UserView
            user={user}
            onPress={() => ReactNavigationActions.friend({ userId: user.id })}
            menuOptions={isAdmin && user.id !== myId ? menuOf(row) : undefined}
          />
        );
      }}
      showsVerticalScrollIndicator={false}
      renderScrollComponent={renderScrollComponent}
    />
  );
}
