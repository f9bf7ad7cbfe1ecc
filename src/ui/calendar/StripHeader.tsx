import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { IconButton } from '../buttons/IconButton';
import { TextButton } from '../buttons/TextButton';
import { Touchable } from '../buttons/Touchable';
import { Picture } from '../Picture';
import { Text } from '../text/Text';

interface Props {
  /** Stands before the title, and names what the strip belongs to. */
  heading?: string;
  title?: string;
  /** Makes a button of the title. */
  onTitle?: () => void;
  onToday?: () => void;
  toggleCalendar?: () => void;
  /** Names the calendar button, where it does something else than show the calendar. */
  toggleLabel?: string;
  /** Two arrows that turn the page. One leads nowhere where there is no further page. */
  turns?: { back?: () => void; on?: () => void };
}

/** Beside a heading the other texts are small, so that all stand in one line in most languages. */
export function StripHeader({ heading, title, onTitle, onToday, toggleCalendar, toggleLabel, turns }: Props) {
  return (
    <View
      style={[
        styles.row,
        heading ? styles.headed : null,
        toggleCalendar && styles.besideCalendar,
        turns && styles.still,
      ]}
    >
      {heading ? (
        <Text role="heading" variant="h4" style={styles.heading}>
          {heading}
        </Text>
      ) : null}
      <View style={[styles.texts, heading ? styles.near : styles.alone]}>
        {title && onTitle ? (
          <Touchable label={title} onPress={onTitle} style={styles.button}>
            <Text variant={brand.dayStrip.title} style={styles.title}>
              {title}
            </Text>
            <Picture name="down_arrow" size={18} color={brand.colors.light_text} />
          </Touchable>
        ) : null}
        {title && !onTitle ? (
          <Text role="heading" variant={heading ? 'smallBody' : brand.dayStrip.title}>
            {title}
          </Text>
        ) : null}
        {onToday ? (
          <TextButton
            text={strings('home.show_today')}
            color={brand.colors.calendar.backgroundDay}
            showArrow={false}
            style={heading ? styles.low : undefined}
            textStyle={[styles.today, heading ? brand.fonts.h8 : null]}
            onPress={onToday}
          />
        ) : null}
      </View>
      {turns ? (
        <View style={styles.turns}>
          <IconButton
            icon="arrow_left_black"
            label={strings('kit.previous')}
            disabled={!turns.back}
            onPress={turns.back}
          />
          <IconButton icon="arrow_right_black" label={strings('next')} disabled={!turns.on} onPress={turns.on} />
        </View>
      ) : null}
      {toggleCalendar ? (
        <IconButton
          icon="calendar"
          label={toggleLabel ?? strings('kit.show_calendar')}
          size={22}
          style={styles.calendar}
          onPress={toggleCalendar}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 36,
    marginTop: 8,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 12,
    paddingHorizontal: 16,
  },
  headed: { minHeight: 28, marginTop: 0 },
  heading: { flexGrow: 1, lineHeight: 28 },
  besideCalendar: { paddingRight: 48 },
  texts: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 20 },
  near: { columnGap: 12 },
  // Only as wide as its texts, a rounded fraction would send the last one to a line of its own.
  alone: { flexGrow: 1 },
  // The arrows stay under the finger beside a long month too.
  still: { flexWrap: 'nowrap' },
  turns: { flexDirection: 'row' },
  title: { flexShrink: 1 },
  button: { flexShrink: 1, minHeight: 36, flexDirection: 'row', alignItems: 'center', gap: 4 },
  low: { minHeight: 28 },
  today: { textTransform: brand.dayStrip.todayCase },
  calendar: { position: 'absolute', top: -4, bottom: -4, right: 8, height: 'auto' },
});
