/*
 * Fills the shared summary frame with a workout's duration, its further figures and the program it
 * belongs to. The heading, the menu, the tap and the reactions come from `SummaryFrame`, which
 * gets the date already worded. What is drawn here are its children, which stand below the heading
 * and inside the part that can be pressed.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { programOf } from '@/features/diary/entryTitle';
import { loggedTime } from '@/i18n/times';
import { Text } from '@/ui/text/Text';
import { useToday } from '@/ui/useNow';
import { formatWorkoutDate } from '../../dateTexts';
import { cardData } from '../../entries';
import { statsOf } from '../../figures';
import type { SummaryCardProps } from './cardProps';
import { SummaryFrame } from './SummaryFrame';

/** A workout by its numbers, for lists that span many days. */
export function CalendarWorkoutCard(props: SummaryCardProps) {
  const today = useToday();
  const data = cardData(props.activity);
  const program = programOf(data);
  // Value and unit come apart, because the unit is set smaller. Without a value a dash stands
  // alone and the unit is dropped.
  const duration = loggedTime(data.duration, data.duration_unit);
  // Entries of another type are shown with their duration only.
  const stats = props.activity.type === 'workout' ? statsOf(data) : [];

  // The stats are keyed by title, so the titles within one workout have to differ.
  return (
    <SummaryFrame {...props} dateText={formatWorkoutDate(data.date, today)} frame={styles.frame}>
      <View style={styles.numbers}>
        <Text variant="h1" style={styles.duration}>
          {duration.value || '-'}
          {duration.value ? <Unit text={duration.unit} /> : null}
        </Text>
        {stats.map(({ title, value, unit }) => (
          <View key={title} style={styles.stat}>
            <Caption text={title} />
            <Text variant="header">
              {value}
              <Unit text={unit} />
            </Text>
          </View>
        ))}
      </View>
      {program ? (
        <View style={styles.program}>
          <Text variant="subTitle" color={brand.colors.onPrimary} numberOfLines={1}>
            {program}
          </Text>
        </View>
      ) : null}
    </SummaryFrame>
  );
}

/**
 * A stat without a title, or a number without a unit, adds no empty text to the layout.
 */
function Caption({ text }: { text?: string }) {
  if (!text) return null;
  return (
    <Text variant="h8" color={brand.colors.light_text} style={styles.caption}>
      {text}
    </Text>
  );
}

/** Within the number's own text, so that both stand on one line. */
const Unit = ({ text }: { text?: string }) => (text ? <Caption text={`\u00a0${text}`} /> : null);

/**
 * The duration takes the free width and so pushes the stats to the right. The side padding sits on
 * the rows and not on the frame, so that the frame does not inset the coloured band of the
 * program.
 */
const styles = StyleSheet.create({
  frame: { paddingTop: 12 },
  numbers: { minHeight: 50, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 12 },
  duration: { flex: 1 },
  stat: { minWidth: 56, alignItems: 'flex-end' },
  caption: { textTransform: 'uppercase' },
  program: { height: 32, justifyContent: 'center', paddingHorizontal: 12, backgroundColor: brand.colors.primary },
});
