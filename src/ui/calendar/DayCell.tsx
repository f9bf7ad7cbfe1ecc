/*
 * Draws one day of the strip as a tab: weekday, number and a row of coloured dots for what the day
 * holds. It keeps no state; selection, disabling and the press all come from the parent. The same
 * filtered list of markers feeds both the dots and the spoken label, so the two agree.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { withOpacity } from '@/lib/color';
import { capitalize } from '@/lib/text';
import { Touchable } from '../buttons/Touchable';
import { Text } from '../text/Text';
import { dayStop } from './dayStop';
import { type DayCounts, dayLabel, MARKERS, type Marker, type StripDay } from './stripDays';

interface Props {
  day: StripDay;
  /**
   * Sets the ring of today and the colour of planned markers. It doesn't disable a past day, which
   * `disabled` does on its own.
   */
  when: 'past' | 'today' | 'future';
  counts?: DayCounts;
  /** Whether any day of the strip may have some, and so each keeps their room. */
  hasMarkers: boolean;
  selected: boolean;
  disabled: boolean;
  onPress: () => void;
}

const { colors } = brand;

export function DayCell({ day, when, counts, hasMarkers, selected, disabled, onPress }: Props) {
  // Zero, false, null and absent counts all drop out, and the rest keep the order of `MARKERS`,
  // whatever the order of the keys in `counts`.
  const markers = MARKERS.filter((marker) => counts?.[marker]);
  // Built at each drawing because two entries depend on the day: notations are lighter on the
  // selected fill, and planned turns to the error colour once the day is past.
  const markerColors: Record<Marker, string> = {
    performed: colors.calendar.performed,
    notations: selected ? '#888' : '#555',
    bookings: colors.highlight,
    planned: when === 'past' ? colors.error : '#BBB',
    queued: colors.error,
    missed: colors.error,
  };
  const color = selected ? 'white' : colors.text.dark;

  // The row of markers is drawn even when this day has none, as long as `hasMarkers` is set, so
  // the texts stand at one height across the week.
  return (
    <Touchable
      role="tab"
      label={dayLabel(day.key, when === 'today', markers)}
      aria-selected={selected}
      tabIndex={dayStop(selected)}
      disabled={disabled}
      onPress={onPress}
      style={[styles.cell, when === 'today' && styles.today, selected && styles.selected, disabled && styles.disabled]}
    >
      <Text color={color} numberOfLines={1} maxFontSizeMultiplier={1.1}>
        {capitalize(day.weekday)}
      </Text>
      <Text variant="header" color={color} maxFontSizeMultiplier={1.2}>
        {day.dayOfMonth}
      </Text>
      {hasMarkers ? (
        <View style={[styles.markers, markers.length > 3 && styles.crowded]}>
          {markers.map((marker) => (
            <View
              key={marker}
              testID={`marker-${marker}`}
              style={[styles.marker, { backgroundColor: markerColors[marker] }, selected && styles.ringed]}
            />
          ))}
        </View>
      ) : null}
    </Touchable>
  );
}

/**
 * Each cell has a transparent border, so the ring of today changes only a colour and moves
 * nothing. Four markers take 33 points with the usual gap and 27 when crowded.
 */
const styles = StyleSheet.create({
  cell: {
    flex: 1,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: brand.pillRadius,
    borderWidth: 1,
    borderColor: 'transparent',
  },
  today: { borderColor: colors.calendar.stripDay },
  selected: {
    backgroundColor: colors.calendar.stripDay,
    boxShadow: `0 5px 10px ${withOpacity(colors.text.dark, 0.35)}`,
  },
  disabled: { opacity: 0.4 },
  // Clear of the cell's round corners, also on a narrow phone.
  markers: { height: 6, marginVertical: 2, flexDirection: 'row', gap: 3 },
  crowded: { gap: 1 },
  marker: { width: 6, height: 6, borderRadius: 3 },
  // A marker may be the very colour of the selection.
  ringed: { boxShadow: '0 0 0 1px white' },
});
