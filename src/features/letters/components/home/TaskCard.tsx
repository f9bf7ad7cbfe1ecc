/*
 * Turns one entry of the schedule into a card with a title, a picture and the coach's instruction.
 * What is shown comes from cardData, but a press hands the original entry to openNotation.
 */
import { StyleSheet, View } from 'react-native';
import type { NotationRecord } from '@/api/diary/records';
import { brand } from '@/config/style';
import { cardData, cardTitle } from '@/features/calendar/entries';
import { ThumbnailCard } from '@/features/coaching/components/ThumbnailCard';
import { strings } from '@/i18n/strings';
import { joinTexts, textOf } from '@/lib/text';
import { openNotation } from '@/navigation/openNotation';
import { Picture } from '@/ui/Picture';

interface Props {
  entry: NotationRecord;
  /** Whether it says that the member has done it. */
  marksDone?: boolean;
}

/** An entry of the program's schedule. */
export function TaskCard({ entry, marksDone }: Props) {
  const data = cardData(entry);
  const title = cardTitle(data);
  // Both have to hold, so without `marksDone` a performed entry looks like any other. The result
  // drives the badge and the label together, which lets screen readers tell what the check shows.
  const isDone = marksDone && data.status === 'performed';
  return (
    <ThumbnailCard
      label={joinTexts([title, isDone && strings('notations.completed')])}
      title={title}
      picture={data.header_url}
      badge={isDone ? <DoneMark /> : null}
      onPress={() => openNotation(entry)}
    >
      {textOf(data.coach_instruction)}
    </ThumbnailCard>
  );
}

const DoneMark = () => (
  <View style={styles.mark}>
    <Picture name="checkmark" size={18} color={brand.colors.green} />
  </View>
);

/**
 * The negative offsets let the mark stand out by 6 over the card's top right corner.
 */
const styles = StyleSheet.create({
  mark: {
    ...brand.styles.shadow,
    position: 'absolute',
    top: -6,
    right: -6,
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: brand.colors.container_background,
  },
});
