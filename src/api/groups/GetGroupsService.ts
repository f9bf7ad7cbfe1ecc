/*
 * Lists groups: the member's own from one address, and popular, latest or searched ones from
 * another, where `listGroups` builds the parameters for all three.
 */
import { type Fields, path } from '../encoding';
import { request } from '../request';
import { type GroupsPage, groupList, type SocialGroupRecord } from './records';

/**
 * `offset` comes after the spread, so a filter can replace `sort` or `language` but not the page.
 * An offset of 0 is left undefined.
 */
const listGroups = (sort: string, offset: number | undefined, filter?: Fields) =>
  request<GroupsPage>('GET_GROUPS', 'get', path`v3/socialgroup`, {
    params: { sort, language: 'all', ...filter, offset: offset || undefined },
    shape: { groups: groupList },
  });

export const GetGroupsService = {
  getGroups: () =>
    request<{ socialgroups: SocialGroupRecord[] }>('GET_GROUPS', 'get', path`v3/user/me/socialgroup`, {
      shape: { socialgroups: groupList },
    }),

  // An empty list of users means no filter, so it becomes undefined.
  getPopularGroups: (offset?: number, sort = 'member_count', userIds: readonly number[] = []) =>
    listGroups(sort, offset, { user_ids: userIds.length > 0 ? userIds : undefined }),

  getLatestGroups: (offset?: number) => listGroups('newest', offset),

  searchGroups: (text: string, offset?: number) => listGroups('newest', offset, { string: text }),
};
