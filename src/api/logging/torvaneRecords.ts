import type { TorvaneData } from '../diary/records';
import { listOf, type Shape } from '../shape';

export interface TorvaneActivityCategory {
  id: number;
  name: string;
  header_url?: string;
  activities: { id: number; name: string }[];
}

export const categoryShape: Shape<TorvaneActivityCategory> = {
  id: 'id',
  name: 'text',
  activities: listOf({ id: 'id', name: 'text' }),
};

/** One logged activity as it is sent. With an `id` it replaces that entry. */
export type TorvaneRecord = Pick<
  TorvaneData,
  'activity_id' | 'title' | 'comment' | 'duration' | 'quantity' | 'feeling' | 'engagement' | 'date' | 'id'
>;

/** What the log screen edits: a stored entry, or the little that is known of a newly picked activity. */
export interface TorvaneDraft extends Partial<TorvaneData> {
  name?: string;
  categoryId?: number;
}
