import type { ActivityTypeId } from '@/api/challenges/records';
import type { ActivityType } from '@/api/logging/catalogueRecords';

/** Which activities count for a challenge, and which others could. */
export interface ActivityChoice {
  added: readonly ActivityType[];
  selectable: readonly ActivityType[];
}

export const idOf = ({ id }: ActivityType): ActivityTypeId => id ?? 's';

/** Begins with those of the ids that are the keys of `activities`, then with those that are named. */
export function startChoice(
  catalogue: readonly ActivityType[],
  activities: Readonly<Record<string, unknown>>,
  names: readonly string[] = [],
): ActivityChoice {
  // Without an id, anything but strength training has no name that the service would know.
  const types = catalogue.filter(({ id, type }) => id !== undefined || type === 'strength');
  const ids = Object.keys(activities);
  const chosen = types.filter((type) => ids.includes(String(idOf(type))));
  const named = types.filter((type) => names.includes(type.name) && !chosen.includes(type));
  const added = [...chosen, ...named];
  return { added, selectable: types.filter((type) => !added.includes(type)) };
}

/** What was taken out stands first among the others, within reach for a second thought. */
export const toggleActivity = ({ added, selectable }: ActivityChoice, type: ActivityType): ActivityChoice =>
  added.includes(type)
    ? { added: added.filter((other) => other !== type), selectable: [type, ...selectable] }
    : { added: [...added, type], selectable: selectable.filter((other) => other !== type) };
