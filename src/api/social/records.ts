import { type BoostRecord, type CommentRecord, entryShape, reactionList } from '../diary/records';
import { listOf, maybe, type Shape } from '../shape';

/** Records carry numbers; links and notifications carry the same ids as text. */
export type UserId = number | string;
export type ItemId = number | string;

/** A number, or an edition's fixed key for its own group. */
export type GroupId = number | string;

/** Another member, as lists and feed items name them. */
export interface SocialUser {
  id: number;
  username: string;
  firstname?: string | null;
  lastname?: string | null;
  name?: string | null;
  image?: string | null;
  is_friend?: boolean;
  /** Only in a friends list that was loaded for a group: "member" or "invited". */
  group_status?: string | null;
}

const name = maybe('text');

export const userShape: Shape<SocialUser> = { id: 'id', username: name, firstname: name, lastname: name, name };

export interface XpToplistEntry {
  user_id: number;
  name: string;
  username: string;
  image: string | null;
  value: { level: number; xp: number };
}

export const toplistEntryShape: Shape<XpToplistEntry> = { user_id: 'id', value: 'record' };

export interface Reactions {
  /** The signed-in member has boosted it. */
  pepped: boolean;
  pepps: BoostRecord[];
  /** Oldest first. */
  comments: CommentRecord[];
}

/** What the feed reads of a performed workout. The rest travels along to the diary. */
export interface FeedWorkout {
  id: number;
  activity: string;
  title?: string | null;
  icon_id: number;
  header_url?: string | null;
  /** URL-encoded as a whole. */
  route_image_url?: string | null;
  date: string;
  duration?: number | null;
  duration_unit?: string;
  /** In kilometres. */
  distance?: number | null;
  kcal?: number | null;
  intensity?: string | null;
  score?: number | null;
}

export interface FeedPost {
  id: number;
  title?: string | null;
  content?: string | null;
  description?: string | null;
  created_at?: string;
  images?: { large_url: string }[] | null;
}

export interface FeedChallenge {
  id: number;
  title: string;
  description: string;
  badge?: string | null;
}

export interface FeedFriend {
  id: number;
  username: string;
  first_name?: string | null;
  last_name?: string | null;
  image: string | null;
}

export interface FeedGroup {
  id: number;
  title: string;
  content: string;
  image: string;
}

interface Item<Type extends string, Subject> {
  id: number;
  type: Type;
  created_at: string;
  user: SocialUser;
  user_id?: number;
  group?: { id: number; name: string } | null;
  object: Subject & Reactions;
}

export type WorkoutItem = Item<'workout', FeedWorkout>;
export type PostItem = Item<'image' | 'image_notation' | 'group_post', FeedPost>;
export type ChallengeItem = Item<
  `${'create' | 'join'}_${'goal' | 'textgoal' | 'challenge'}` | 'goal_achieved' | 'textgoal_achieved',
  FeedChallenge
>;
export type FriendItem = Item<'friend', FeedFriend>;
export type GroupItem = Item<'join_group' | 'create_group', FeedGroup>;

/** One entry of a feed. The service may send further types, which have no card. */
export type StreamItemRecord = WorkoutItem | PostItem | ChallengeItem | FriendItem | GroupItem;

export const streamItemShape: Shape<StreamItemRecord> = {
  id: 'id',
  type: 'text',
  user: userShape,
  // A workout is opened as an entry of the diary.
  object: { ...entryShape, pepps: maybe(reactionList, []), comments: maybe(reactionList, []) },
};

/** Asks for the next page. Anything falsy means that there is none, or asks for the first. */
export type LastId = ItemId | null | undefined;

export interface StreamPage {
  items: StreamItemRecord[];
  last_id?: LastId;
}

export const streamPageShape: Shape<StreamPage> = { items: listOf(streamItemShape), last_id: maybe('id', null) };

export type ItemFilter = 'group_post' | 'workout';

export interface ProfileUser extends SocialUser {
  /** "is_friend", "friend_request_sent" or "friend_request_received"; anything else means none. */
  friendship?: string | null;
  padelrank?: { rank?: number | null } | null;
}

export interface WeekStats {
  /** `value` is the minutes trained. */
  weeks: { week: number | string; value: number }[];
  max_week: number;
}

export interface ProfileRecord {
  user: ProfileUser;
  stream_items?: Partial<StreamPage> | null;
  stat_weeks?: WeekStats | null;
}

export const profileShape: Shape<ProfileRecord> = {
  user: userShape,
  stream_items: maybe(streamPageShape),
  stat_weeks: maybe({ weeks: listOf('record') }),
};

/** A workout that a friend has sent. */
export interface CopyRequestRecord {
  sender: { first_name: string; last_name: string };
  /** `duration` is in seconds. */
  object: { header_url?: string | null; title: string; duration: number };
}
