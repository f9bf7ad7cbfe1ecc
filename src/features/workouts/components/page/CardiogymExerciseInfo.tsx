import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';
import { StyleSheet, View } from 'react-native';
import type { CardiogymActivity } from '@/api/workouts/records';
import { style as brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { Card } from '@/ui/layout/Card';
import { Text } from '@/ui/text/Text';
import { cardiogymValues, secondsOf } from '../../workoutPage';

dayjs.extend(relativeTime);

/** One machine of a gym-cardio session. */
export function CardiogymExerciseInfo(row: CardiogymActivity) {
  return (
    <Card style={styles.card}>
      <View style={styles.heading}>
        <Text variant="h6" style={styles.name}>
          {row.activity}
        </Text>
        <View style={styles.length}>
          <Text variant="tabText" color={brand.colors.onPrimary}>
            {dayjs(secondsOf(row) * 1000).from(dayjs(0), true)}
          </Text>
        </View>
      </View>
      <View style={styles.values}>
        {cardiogymValues(row).map(({ label, value }) => (
          <Text key={label} variant="group" color={brand.colors.light_text}>
            {`${label}: `}
            <Text variant="groupBold">{value}</Text>
          </Text>
        ))}
      </View>
      {row.comment ? (
        <Text variant="group">
          <Text variant="groupBold">{strings('home.comment')}</Text>
          {` ${row.comment}`}
        </Text>
      ) : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
  length: { paddingHorizontal: 10, paddingVertical: 4, borderRadius: 12, backgroundColor: brand.colors.primary },
  values: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 4 },
});
