import type { RouteParams } from '@/navigation/types';
import type { CommentTarget } from '@/store/social/comments/reducer';

interface Subject {
  id?: number;
  type?: string;
  activity?: string;
  date?: string;
  /** A post has no other date. */
  created_at?: string;
}

/** A feed item with its `object`, a diary entry with its `data`, or an entry's data alone. */
export interface CommentedItem extends Subject {
  object?: Subject;
  data?: Subject;
  group?: { id: number; name: string } | null;
}

export interface CommentedItemInfo {
  type?: string;
  id?: number;
  activity?: string;
  date?: string;
  groupId?: number;
  groupName: string;
}

export function infoOf(item: CommentedItem): CommentedItemInfo {
  const source = item.object ?? item.data ?? item;
  const type = item.type ?? source.type;
  return {
    type,
    id: type === 'group_post' ? item.id : (source.id ?? item.id),
    activity: source.activity ?? item.activity,
    date: item.date ?? source.date ?? source.created_at ?? item.created_at,
    groupId: item.group?.id,
    groupName: item.group?.name ?? '',
  };
}

/** Where an item's comments are posted and removed. Feed items and diary entries are numbered apart. */
export function targetOf(item: CommentedItem): CommentTarget | undefined {
  const { type = 'workout', id } = infoOf(item);
  if (id === undefined) return undefined;
  if (type === 'group_post' || type === 'task') return { kind: 'streamitem', id };
  if (type === 'workout') return { kind: type, id };
  if (item.object) return item.id === undefined ? undefined : { kind: 'streamitem', id: item.id };
  // Without `data` around it, the record is a workout, whose `type` is its kind of activity.
  return { kind: item.data ? type : 'workout', id };
}

/** The item that a comments or boosts screen is opened for, which may still be loading. */
export const askedTarget = ({
  target,
  parentType,
  id,
}: Pick<RouteParams['comments'], 'target' | 'parentType' | 'id'>): CommentTarget =>
  target ?? { kind: parentType === 'workout' ? parentType : 'streamitem', id: Number(id) };
