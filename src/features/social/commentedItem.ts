interface Subject {
  id?: number;
  type?: string;
  activity?: string;
  date?: string;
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
    date: item.date ?? source.date,
    groupId: item.group?.id,
    groupName: item.group?.name ?? '',
  };
}
