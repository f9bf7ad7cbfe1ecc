import type { NotationRecord, NotationType } from '@/api/diary/records';

const LEADING: NotationType[] = ['workout', 'torvaneapp_notation', 'task', 'image'];

/** Plans come first. The rest keep the service's order, unless their statuses differ: then training precedes notes. */
export function inDayOrder(notations: readonly NotationRecord[]): NotationRecord[] {
  const planned = notations.filter(({ data }) => data.status === 'planned');
  const rest = notations.filter(({ data }) => data.status !== 'planned');
  const isMixed = new Set(rest.map(({ data }) => data.status)).size > 1;
  const leads = ({ type }: NotationRecord) => !isMixed || LEADING.includes(type);
  return [...planned, ...rest.filter(leads), ...rest.filter((notation) => !leads(notation))];
}
