import type { TorvaneDraft, TorvaneRecord } from '@/api/logging/torvaneRecords';
import type { Day } from '@/lib/days';
import { DEFAULT_SECONDS } from './duration';

// Torvane and Morvanta log activities of a catalogue of their own, on the same two screens.

const torvane = { logRoute: 'logTorvaneActivity', searchable: false, showsName: false, rated: true } as const;
const morvanta = { logRoute: 'logMorvantaActivity', searchable: true, showsName: true, rated: false } as const;

/** By route and not by edition: Morvanta's diary edits its entries on Torvane's log screen. */
export const ownLogVariants = {
  selectTorvaneActivity: torvane,
  logTorvaneActivity: torvane,
  selectMorvantaActivity: morvanta,
  logMorvantaActivity: morvanta,
};

/** The record to send, with the default for all that is not set. Without `rated` the three ratings are the defaults. */
export function toTorvaneRecord(draft: TorvaneDraft, rated: boolean, fallbackDate: Day): TorvaneRecord {
  const { quantity, feeling, engagement }: TorvaneDraft = rated ? draft : {};
  return {
    activity_id: draft.activity_id ?? draft.id ?? 0,
    title: draft.title ?? '',
    comment: draft.comment ?? '',
    duration: draft.duration || DEFAULT_SECONDS,
    quantity: quantity || 1,
    feeling: feeling || 1,
    engagement: engagement || 'low',
    date: draft.date || fallbackDate,
    // Without an `activity_id`, the `id` is that of a catalogue activity.
    id: draft.activity_id ? draft.id : undefined,
  };
}
