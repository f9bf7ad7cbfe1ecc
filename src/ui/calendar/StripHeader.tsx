import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { IconButton } from '../buttons/IconButton';
import { TextButton } from '../buttons/TextButton';
import { Text } from '../text/Text';

interface Props {
  title?: string;
  onToday?: () => void;
  toggleCalendar?: () => void;
  /** Names the calendar button, where it does something else than show the calendar. */
  toggleLabel?: string;
}

export function StripHeader({ title, onToday, toggleCalendar, toggleLabel }: Props) {
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        {title ? (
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
  today: { textTransform: brand.dayStrip.todayCase },
  calendar: { height: 36, marginRight: -8 },
});
