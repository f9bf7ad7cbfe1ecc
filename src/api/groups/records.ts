import { listOf, maybe, type Shape } from '../shape';
import { type GroupId, type SocialUser, userShape } from '../social/records';

export type GroupAccess = 'open' | 'restricted' | 'closed';

export interface SocialGroupRecord {
  id: number;
  name: string;
  description: string;
  image: string;
  access: GroupAccess;
  is_member: boolean;
  is_admin: boolean;
  has_applied: boolean;
  is_invited: boolean;
  /** "on"; anything else means off. */
  notification_status: string;
  application_count: number;
}

export const groupList = listOf({ id: 'id', name: maybe('text', '') } satisfies Shape<SocialGroupRecord>);

/** As much of a group as a feed card, a notification or a challenge knows. */
export type GroupReference = Partial<Omit<SocialGroupRecord, 'id'>> & { id: GroupId };

export interface GroupDraft {
  name: string;
  description: string;
  type: 'other';
  language_code: string;
  access: GroupAccess;
  /** Null for a new group. */
  id: GroupId | null;
}

export interface GroupMember {
  user: SocialUser;
  is_admin: boolean;
}

export interface GroupApplication {
  id: number;
  user: SocialUser;
}

/** Members, or those who apply to be. */
export const groupPeople = listOf({ user: userShape } satisfies Shape<GroupMember>);

export interface GroupsPage {
  groups: SocialGroupRecord[];
  next_offset?: number | null;
}
