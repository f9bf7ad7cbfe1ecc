import type { NotationOwner } from '@/api/diary/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { Text } from '@/ui/text/Text';

/** The owner of an entry, or the member when the entry names none. */
export type Owner = Partial<NotationOwner>;

export const showsPoints = (points: number | undefined, user: Owner) => Boolean(points && user.show_crewlift_score);

/** What an entry has earned in its owner's company challenge. */
export function CrewliftPoints({ points = 0, user }: { points?: number; user: Owner }) {
  if (!showsPoints(points, user)) return null;
  return (
    <Text variant="subTitle" color={brand.colors.highlight}>
      {strings('notations.crewlift_points', { points })}
    </Text>
  );
}
