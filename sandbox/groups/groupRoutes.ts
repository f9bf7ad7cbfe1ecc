/*
 * Serves the API of the social groups: listing, membership, and content. Handlers find the group
 * from the route, check through asMember or asAdmin what the caller may do, and then change the
 * Group record in place, leaving admission and removal to admit and dismiss. Group posts become
 * items of the shared social stream, which the group's page reads back with a filter.
 * Notifications go out after the change they tell of.
 */
import type { GroupDraft } from '@/api/groups/records';
import type { Api, Call } from '../core/area';
import { nextId } from '../core/db';
import { found, refuse } from '../core/refusal';
import { notify } from '../inbox/store';
import { photo, storeUpload } from '../media/addresses';
import { demoSocialIds } from '../social/demoIds';
import { socialUser } from '../social/friendships';
import { addItem, pageOf } from '../social/stream';
import { findMember } from '../user/members';
import { admit, announce, dismiss, findGroup, type Group, presentGroup } from './groups';

const GROUPS_PAGE = 5;
const MEMBERS_PAGE = 20;

/**
 * A next offset of 0 means that nothing follows. With 12 rows and a length of 5, offset 0 gives 5,
 * offset 5 gives 10, and offset 10 gives the last two rows and 0.
 */
function paged<Row>(rows: Row[], offset: number, length: number): [page: Row[], next: number] {
  return [rows.slice(offset, offset + length), offset + length < rows.length ? offset + length : 0];
}

/**
 * The caller is the sender and memberId the receiver. The notification's target leads to the group
 * and shows its name.
 */
function tellOfGroup({ db, me }: Call, memberId: number, { id, name }: Group, type: string, string: string): void {
  notify(db, memberId, me.user.id, { type, string, target: { id, type, string: name } });
}

/**
 * Reads the route's "id" as a group id, so it doesn't fit routes where that parameter is an
 * application's id.
 */
const groupOf = ({ db, params }: Call) => findGroup(db, params.text('id'));

/**
 * Builds a check that hands back the group when the caller is on the given list and refuses with
 * 403 otherwise. The group comes from the route unless the handler passes one it has already
 * found.
 */
const heldAs =
  (role: 'members' | 'admins') =>
  (call: Call, group = groupOf(call)) =>
    group[role].includes(call.me.user.id) ? group : refuse(403, 403, `Only for the group's ${role}`);
const asMember = heldAs('members');
const asAdmin = heldAs('admins');

/**
 * The keys are the values of the "sort" parameter. Newest relies on later groups having higher
 * ids.
 */
const orders: Record<string, (a: Group, b: Group) => number> = {
  member_count: (a, b) => b.members.length - a.members.length,
  newest: (a, b) => b.id - a.id,
  name: (a, b) => a.name.localeCompare(b.name),
};

function listRoutes(api: Api): void {
  api.get('v3/user/me/socialgroup', ({ db, me: { user } }) => ({
    socialgroups: db.groups.filter(({ members }) => members.includes(user.id)).map((own) => presentGroup(own, user.id)),
  }));

  api.get('v3/socialgroup', ({ db, me, query }) => {
    // Without a search text this is the empty string, which every name includes, so nothing is
    // filtered out by name.
    const text = query.optional('string')?.toLowerCase() ?? '';
    // Null leaves groups of all owners in; an empty list leaves none, since no admin is in it.
    const owners = query.json<number[] | null>('user_ids', null);
    // The filters give a new array, so sorting it doesn't disturb the stored order of db.groups.
    // Closed groups are left out here even for their members, who get them from the list of their
    // own groups.
    const all = db.groups
      .filter(({ access, name }) => access !== 'closed' && name.toLowerCase().includes(text))
      .filter(({ admins }) => !owners || admins.some((id) => owners.includes(id)))
      .sort(found(orders[query.text('sort')], 'order'));
    const [groups, next_offset] = paged(all, query.number('offset', 0), GROUPS_PAGE);
    return { groups: groups.map((group) => presentGroup(group, me.user.id)), next_offset };
  });

  api.get('v3/socialgroup/:id', (call) => {
    const [key, userId] = [call.params.text('id'), call.me.user.id];
    // Only here does an edition's key stand for its group, to which all its members belong.
    const group = findGroup(call.db, key === 'ostavo' ? demoSocialIds.club : key);
    // A plain push instead of admit, so opening the group this way puts no join_group item in the
    // stream. The test keeps repeated visits from adding the member twice.
    if (key === 'ostavo' && !group.members.includes(userId)) group.members.push(userId);
    return presentGroup(group, userId);
  });

  api.get('v3/socialgroup/:id/member', (call) => {
    const { members, admins } = groupOf(call);
    // Admins come first and are taken out of the rest, so nobody is listed twice. Members without
    // a record are dropped before paging, which keeps the offsets in step with what is shown.
    const present = [...admins, ...members.filter((id) => !admins.includes(id) && findMember(call.db, id))];
    const [ids, next_offset] = paged(present, call.query.number('offset'), MEMBERS_PAGE);
    return {
      members: ids.map((id) => ({ user: socialUser(call.db, id), is_admin: admins.includes(id) })),
      next_offset,
    };
  });
}

function membershipRoutes(api: Api): void {
  api.post('v3/socialgroup/:id/join', (call) => {
    const [group, userId] = [groupOf(call), call.me.user.id];
    // An invitation opens a restricted or closed group as well. Someone who is already a member
    // also comes this way, and admit then does nothing.
    if (group.access === 'open' || [...group.invited, ...group.members].includes(userId)) {
      return admit(call.db, group, userId);
    }
    if (group.access === 'closed') refuse(403, 403, 'The group takes only those who are invited');
    // Clears an earlier application of the same person, so that applying twice leaves one. It must
    // come before the push, or it would remove the new one too.
    dismiss(group, userId);
    group.applications.push({ id: nextId(call.db), userId });
  });

  api.delete('v3/socialgroup/:id/leave', (call) => {
    const group = groupOf(call);
    // Someone who isn't in the group is turned away by found before anything changes. An admin who
    // leaves loses that role too.
    dismiss(
      group,
      found(
        group.members.find((id) => id === call.me.user.id),
        'membership',
      ),
    );
  });

  api.post('v3/socialgroup/:id/invite', (call) => {
    const group = asMember(call);
    for (const id of call.form.json<number[]>('user_ids')) {
      // As each id is pushed before the next is tested, an id that occurs twice in the request is
      // invited and notified once.
      if ([...group.members, ...group.invited].includes(id)) continue;
      group.invited.push(id);
      tellOfGroup(call, id, group, 'socialgroup_invite', 'has invited you to the group');
    }
  });

  api.delete('v3/socialgroup/:id/member/:userId', (call) => dismiss(asAdmin(call), call.params.number('userId')));

  api.post('v3/socialgroup/:id/member/:userId/admin', (call) => {
    const { members, admins } = asAdmin(call);
    admins.push(
      found(
        members.find((id) => id === call.params.number('userId')),
        'member',
      ),
    );
  });

  api.get('v3/socialgroup/:id/application', (call) => ({
    applications: asAdmin(call).applications.map(({ id, userId }) => ({ id, user: socialUser(call.db, userId) })),
  }));

  // These routes carry an application's id and no group id, so all groups are searched. The group
  // found is passed to asAdmin explicitly, because its default would take the application's id for
  // a group's.
  function applicationOf(call: Call): [Group, userId: number] {
    const all = call.db.groups.flatMap((group) => group.applications.map((each) => ({ ...each, group })));
    const { group, userId } = found(
      all.find(({ id }) => id === call.params.number('id')),
      'application',
    );
    return [asAdmin(call, group), userId];
  }
  api.post('v3/socialgroup/application/:id/accept', (call) => {
    const [group, userId] = applicationOf(call);
    // Admitting also removes the application, so the same id can't be accepted a second time.
    admit(call.db, group, userId);
    tellOfGroup(call, userId, group, 'socialgroup_invite', 'has welcomed you to the group');
  });
  // The pair from applicationOf fits dismiss's parameters. The applicant gets no notification from
  // here.
  api.delete('v3/socialgroup/application/:id/reject', (call) => dismiss(...applicationOf(call)));

  // One handler serves both methods: post turns the group's notifications on, delete turns them
  // off.
  for (const method of ['post', 'delete'] as const) {
    api[method]('v3/notification/subscription/toggle', ({ db, me: { user }, query }) => {
      if (query.text('type') !== 'socialgroup') refuse(400, 1, 'Unknown "type"');
      const group = findGroup(db, query.text('ref_id'));
      // The user is taken out first and put back just for delete, so repeating either call leaves
      // the list the same.
      group.muted = [...group.muted.filter((id) => id !== user.id), ...(method === 'delete' ? [user.id] : [])];
    });
  }
}

function contentRoutes(api: Api): void {
  api.post('v3/socialgroup', (call) => {
    const { db, me, form } = call;
    const { id, name, description, access } = form.json<GroupDraft>('object');
    if (!name || !['open', 'restricted', 'closed'].includes(access))
      refuse(400, 1, 'A group needs a name and an access');
    // A draft with an id edits that group, which takes an admin. Name, description and access are
    // overwritten, while the image and the lists of people stay.
    if (id !== null) return { id: Object.assign(asAdmin(call, findGroup(db, id)), { name, description, access }).id };
    // The creator starts as both member and admin; without the second, nobody could edit the group
    // or accept applications.
    const people = { members: [me.user.id], admins: [me.user.id], invited: [], muted: [], applications: [] };
    const group = { id: nextId(db), name, description, access, image: photo('gym', db.lastId), ...people };
    db.groups.push(group);
    announce(db, 'create_group', group, me.user.id);
    return { id: group.id };
  });

  api.post('v3/socialgroup/:id/image', (call) => {
    // The left side is evaluated first, so a caller who isn't an admin is refused before the
    // upload is stored.
    asAdmin(call).image = storeUpload(call.db, call.form.text('base64_string'));
  });

  api.get('v5/socialgroup/:id/streamitem', (call) => {
    const [{ id, members }, types] = [groupOf(call), call.query.optional('types')];
    return pageOf(call.db, call.me.user.id, call.query, ({ type, groupId, userId }) => {
      // Besides what was posted to the group itself, the workouts of its present members belong to
      // its stream, whatever group id those carry.
      const belongs = groupId === id || (type === 'workout' && members.includes(userId));
      return belongs && (!types || type === types);
    });
  });

  // Posts have taken the place of a group's messages.
  api.get('v3/socialgroup/:id/message', (call) => asMember(call) && { messages: [], next_offset: 0 });

  api.post('v3/socialgroup/:id/post', (call) => {
    const { db, me, form } = call;
    const group = asMember(call);
    const post = form.json<{ content: string; upload_images?: { base64_string: string }[] }>('object');
    const images = post.upload_images?.map(({ base64_string }) => ({ large_url: storeUpload(db, base64_string) }));
    // Takes one level of backslashes off quotes and backslashes: \" becomes " and \\ becomes \.
    // Other sequences, such as \n, stay as they are.
    const object = { id: nextId(db), content: post.content.replace(/\\(["\\])/g, '$1'), images };
    addItem(db, { type: 'group_post', userId: me.user.id, groupId: group.id, object });
    // The author and those who muted the group are left out. Invitations and welcomes don't look
    // at the muted list.
    const readers = group.members.filter((id) => id !== me.user.id && !group.muted.includes(id));
    for (const id of readers) tellOfGroup(call, id, group, 'socialgroup_message', 'has written in');
  });
}

export function groupRoutes(api: Api): void {
  listRoutes(api);
  membershipRoutes(api);
  contentRoutes(api);
}
