import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { joinTexts } from '@/lib/text';
import { Touchable } from '@/ui/buttons/Touchable';
import { Icon } from '@/ui/images/Icon';
import { Text } from '@/ui/text/Text';
import { useTextScale } from '@/ui/text/useTextScale';
import { StatusLine, type StatusText } from './StatusLine';

interface Props {
  /** The start: a time, under a day if the list holds several. */
  time: string;
  date?: string;
  title: string;
  lines: readonly string[];
  status: readonly StatusText[];
  /** It has ended, and is drawn fainter. */
  over?: boolean;
  onPress: () => void;
}

/** With all its lines. */
export const BOOKING_ROW_HEIGHT = 120;

/** The same in each row, so that the titles stand in line. */
const START_WIDTH = 52;

/** A class or a booking in a list. */
export function BookingRow({ time, date, title, lines, status, over, onPress }: Props) {
  const label = joinTexts([title, date, time, ...lines, ...status.map(({ text }) => text)]);
  // Faint as a whole, it could not be read.
  const color = over ? brand.colors.light_text : undefined;
  const textScale = useTextScale();
  const numberOfLines = textScale > 1 ? 2 : 1;
  return (
    <Touchable label={label} onPress={onPress} pressedOpacity={0.6} style={[styles.row, over && styles.over]}>
      <View style={[styles.start, { width: START_WIDTH * textScale }]}>
        {date ? (
          <Text variant="tabText" color={brand.colors.light_text} numberOfLines={1}>
            {date}
          </Text>
        ) : null}
        <Text variant="header" color={color}>
          {time}
        </Text>
      </View>
      <View style={styles.texts}>
        <Text variant="header" color={color} numberOfLines={numberOfLines}>
          {title}
        </Text>
        {lines.map((line) =>
          line ? (
            <Text key={line} color={brand.colors.light_text} numberOfLines={numberOfLines}>
              {line}
            </Text>
          ) : null,
        )}
        <StatusLine status={status} />
      </View>
      {over ? null : <Icon icon="disclosure_small" size={18} color={brand.colors.grey} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: brand.colors.container_background,
  },
  over: { backgroundColor: brand.colors.page_background },
  start: { alignSelf: 'flex-start', gap: 2 },
  texts: { flex: 1, gap: 3 },
});
