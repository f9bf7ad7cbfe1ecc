import type { NotationType } from '@/api/diary/records';
import { CalendarCard } from './CalendarCard';
import { CalendarImageCard } from './CalendarImageCard';
import type { CardVariant } from './cardLooks';
import type { CardProps } from './cardProps';

const WITH_PICTURE: readonly NotationType[] = ['workout', 'task', 'test', 'image', 'torvaneapp_notation'];

/** The card that suits an entry, if any. `noteVariant` gives the small cards another edition's look. */
export function EntryCard({ noteVariant, ...card }: CardProps & { noteVariant?: CardVariant }) {
  const { type } = card.activity;
  if (WITH_PICTURE.includes(type)) return <CalendarImageCard {...card} />;
  if (type === 'padelrank' && card.variant !== 'generic') return null;
  return <CalendarCard {...card} variant={noteVariant ?? card.variant} />;
}
