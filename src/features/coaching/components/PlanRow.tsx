/*
 * Draws one diary entry of the plan, and the row that stands in for a day without entries. The
 * entry's day is compared with today, and the resulting moment sets the background, fades the
 * picture of a past entry and helps to decide the outcome. PlanList uses the same moments and
 * backgrounds for its day headers, so a header and its rows match.
 */
import { StyleSheet, View } from 'react-native';
import type { NotationRecord } from '@/api/diary/records';
import { brand } from '@/config/style';
import { spacedDash } from '@/i18n/dates';
import { shownName } from '@/i18n/shownName';
import { strings } from '@/i18n/strings';
import { formatDuration } from '@/i18n/times';
import { type Day, toDay } from '@/lib/days';
import { capitalize, joinTexts } from '@/lib/text';
import { Touchable } from '@/ui/buttons/Touchable';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Text } from '@/ui/text/Text';
import { useToday } from '@/ui/useNow';

/**
 * PlanList computes its offsets from this height, so rows must keep it whatever they contain; this
 * is why the texts below are limited in lines.
 */
export const ROW_HEIGHT = 100;

const { colors } = brand;

type Moment = 'past' | 'today' | 'future';

/**
 * Relies on days being plain values that sort by date, since they are compared with === and <.
 */
export function momentOf(day: Day, today: Day): Moment {
  if (day === today) return 'today';
  return day < today ? 'past' : 'future';
}

export const grounds: Record<Moment, string> = {
  past: colors.page_background,
  today: colors.tint,
  future: colors.container_background,
};

/** What became of an entry. One that was skipped says nothing. */
function outcomeOf(status: string | undefined, moment: Moment) {
  if (status === 'performed') return { color: colors.green, text: strings('notations.completed') };
  // A planned entry counts as missed once its day is over: planned for yesterday shows as missed,
  // planned for today still as planned.
  const isMissed = status === 'missed' || (status === 'planned' && moment === 'past');
  if (isMissed) return { color: colors.error, text: strings('calendar_sections.missed') };
  return status === 'planned' ? { color: colors.grey, text: strings('notations.planned') } : undefined;
}

interface Props {
  entry: NotationRecord;
  onPress: () => void;
}

export function PlanRow({ entry, onPress }: Props) {
  const { type, data } = entry;
  const moment = momentOf(toDay(data.date), useToday());
  const outcome = outcomeOf(data.status, moment);
  // Only a workout has an activity to name. An empty result here makes the line below fall back to
  // the word for a task.
  const activity = type === 'workout' ? shownName(data.activity) : '';
  const length = 'duration' in data ? formatDuration(data.duration) : '';
  const line = joinTexts(
    [length, activity || capitalize(strings('shop.program_info_tasks', { count: 1 }))],
    spacedDash(),
  );
  // This is false for today and the future, which React Native ignores in a list of styles.
  const faded = moment === 'past' && styles.faded;
  return (
    <Touchable
      label={joinTexts([data.title, line, outcome?.text])}
      onPress={onPress}
      style={[styles.row, { backgroundColor: grounds[moment] }]}
    >
      <View>
        <RemotePicture uri={data.header_url} style={[styles.picture, faded]} />
        {outcome ? <View style={[styles.dot, { backgroundColor: outcome.color }]} /> : null}
      </View>
      <View style={styles.texts}>
        <Text variant="h7" numberOfLines={2}>
          {data.title}
        </Text>
        <Text variant="smallBody" color={colors.light_text} numberOfLines={1}>
          {line}
        </Text>
      </View>
    </Touchable>
  );
}

/**
 * As high as an entry, because PlanList reserves ROW_HEIGHT for the footer of an empty day. The
 * background is that of today, whatever the day's date.
 */
export const EmptyDay = () => (
  <View style={[styles.row, { backgroundColor: grounds.today }]}>
    <Text color={colors.light_text}>{strings('home.active_program.no_plans_today')}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { height: ROW_HEIGHT, flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 16 },
  picture: { width: 70, height: 70, borderRadius: brand.pictureRadius, backgroundColor: colors.tint },
  // The texts stay dark enough to be read.
  faded: { opacity: 0.4 },
  dot: {
    position: 'absolute',
    top: -4,
    left: -4,
    width: 14,
    height: 14,
    borderWidth: 2,
    borderRadius: 7,
    borderColor: colors.white,
  },
  texts: { flex: 1, gap: 4 },
});
