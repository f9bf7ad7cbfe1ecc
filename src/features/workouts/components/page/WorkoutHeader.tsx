/*
 * Draws the title, the coach and a line of short facts over the head of a workout's page. Each
 * part appears only when its data is there, so a bare workout may leave little more than the
 * padding. The texts and icons are light, to be read on a picture or on the header's gradient. The
 * whole block lets touches through.
 */
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import Clock from 'lucide-react-native/icons/clock';
import Gauge from 'lucide-react-native/icons/gauge';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { WorkoutTemplate } from '@/api/workouts/records';
import { MARVO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';
import { findString, strings } from '@/i18n/strings';
import { minutesText } from '@/i18n/times';
import { Avatar } from '@/ui/images/Avatar';
import { Icon, type IconSource } from '@/ui/images/Icon';
import { Text } from '@/ui/text/Text';

const { white } = brand.colors;

interface Props {
  title?: string;
  workout: WorkoutTemplate;
  /**
   * Without a picture the content gets a top padding of 48 instead of 12, which keeps it below the
   * bar.
   */
  hasPicture: boolean;
}

export function WorkoutHeader({ title, workout, hasPicture }: Props) {
  // The facts are chosen with ternaries, not with a bare &&, because a duration or day of 0 would
  // otherwise be rendered as a number outside a Text, which React Native does not allow. The day
  // of a plan needs both numbers: day 3 without total_days shows nothing.
  const { coachinfo: coach, duration } = workout;
  // The value becomes the last part of the text key, so an intensity of 2 looks up
  // workout.workout_intensity.2. When no text comes back, the fact is left out, as it is in the
  // MARVO edition, where nothing is looked up.
  const intensity = isWL(MARVO) ? undefined : findString(`workout.workout_intensity.${workout.intensity}`);
  return (
    <View style={[styles.header, !hasPicture && styles.belowBar]}>
      {title ? (
        <Text role="heading" variant="h1" onPicture align="center" numberOfLines={2} style={styles.title}>
          {title}
        </Text>
      ) : null}
      {coach ? (
        <View style={styles.coach}>
          {coach.image?.startsWith('https') ? <Avatar uri={coach.image} name={coach.name} size={30} /> : null}
          <Text variant="subTitle" onPicture numberOfLines={1}>
            {coach.name}
          </Text>
        </View>
      ) : null}
      <View style={styles.facts}>
        {duration ? (
          <Fact icon={Clock} text={minutesText(duration)} style={brand.durationCapsule && styles.capsule} />
        ) : null}
        {coach?.day && coach.total_days ? (
          <Fact icon={CalendarDays} text={strings('workout.day_x_of_y', { day: coach.day, total: coach.total_days })} />
        ) : null}
        {intensity ? <Fact icon={Gauge} text={intensity} /> : null}
      </View>
    </View>
  );
}

/**
 * `style` comes after the base style, so the capsule can add its padding and colour without
 * repeating the layout.
 */
function Fact({ icon, text, style }: { icon: IconSource; text: string; style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.fact, style]}>
      <Icon icon={icon} size={16} color={white} />
      <Text variant="subTitle" onPicture>
        {text}
      </Text>
    </View>
  );
}

/**
 * With pointerEvents 'none' nothing inside can be pressed, so a button does not belong here. The
 * capsule's radius of 14 is half of the fact's height of 28, which makes its ends round; change
 * the two together.
 */
const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 16,
    paddingVertical: 12,
    pointerEvents: 'none',
  },
  // On a picture it is so anyway.
  belowBar: { paddingTop: 48 },
  title: { textTransform: 'uppercase' },
  coach: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 16 },
  fact: { height: 28, flexDirection: 'row', alignItems: 'center', gap: 5 },
  capsule: { paddingHorizontal: 12, borderRadius: 14, backgroundColor: brand.colors.primary },
});
