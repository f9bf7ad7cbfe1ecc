import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { IconButton } from '../buttons/IconButton';
import { TextButton } from '../buttons/TextButton';
import { Touchable } from '../buttons/Touchable';
import { Picture } from '../Picture';
import { Text } from '../text/Text';

interface Props {
  title?: string;
  /** Makes a button of the title. */
  onTitle?: () => void;
  onToday?: () => void;
  toggleCalendar?: () => void;
  /** Names the calendar button, where it does something else than show the calendar. */
  toggleLabel?: string;
}

export function StripHeader({ title, onTitle, onToday, toggleCalendar, toggleLabel }: Props) {
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        {title && onTitle ? (
          <Touchable label={title} onPress={onTitle} style={styles.button}>
            <Text variant={brand.dayStrip.title} style={styles.title}>
              {title}
            </Text>
            <Picture name="down_arrow" size={18} color={brand.colors.light_text} />
          </Touchable>
        ) : null}
        {title && !onTitle ? (
          <Text role="heading" variant={brand.dayStrip.title} style={styles.title}>
            {title}
          </Text>
        ) : null}
        {onToday ? (
          <TextButton
            text={strings('home.show_today')}
            color={brand.colors.calendar.backgroundDay}
            showArrow={false}
            textStyle={styles.today}
            onPress={onToday}
          />
        ) : null}
      </View>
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
  row: { flexDirection: 'row', paddingHorizontal: 16 },
  texts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 20 },
  title: { paddingVertical: 8 },
  button: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  today: { textTransform: brand.dayStrip.todayCase },
  calendar: { height: 36, marginRight: -8 },
});
