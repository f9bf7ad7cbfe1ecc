/*
 * Lays the texts of a diary entry over the picture of its detail page: date, title, activity,
 * owner, the summing figure and, for workouts, the boost and comment counts. Optional parts drop
 * out of the column when their data is missing. The title comes from entryTitle and the figure
 * from HeaderValue.
 */
import { StyleSheet, View } from 'react-native';
import type { NotationRecord } from '@/api/diary/records';
import { brand, type ImageName } from '@/config/style';
import { displayName } from '@/features/common/displayName';
import { dateText } from '@/i18n/dates';
import { shownName } from '@/i18n/shownName';
import { strings } from '@/i18n/strings';
import type { Day } from '@/lib/days';
import { Avatar } from '@/ui/images/Avatar';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { entryTitle } from '../../entryTitle';
import { isKnowledge } from '../../useNotation';
import { HeaderValue } from './HeaderValue';

interface Props {
  entry: NotationRecord;
  /** Names the owner under a workout. */
  isFriend?: boolean;
  /**
   * Passed on to HeaderValue, where it picks the day within an injury period.
   */
  selectedDate?: Day;
  /**
   * False hides the date; left out, it counts as true.
   */
  displayDate?: boolean;
}

const { white } = brand.colors;

/**
 * The label stands in for the bare number in screen readers, because accessible merges the icon
 * and the count into one element.
 */
function Counter({ icon, count, label }: { icon: ImageName; count: number; label: string }) {
  return (
    <View accessible role="img" aria-label={label} style={styles.counter}>
      <Picture name={icon} size={16} color={white} />
      <Text variant="h7" onPicture>
        {count}
      </Text>
    </View>
  );
}

/** What stands on the picture of a detail page. */
export function Header({ entry, isFriend, selectedDate, displayDate = true }: Props) {
  const { data, user } = entry;
  // Missing counts become 0, so a workout without reactions still shows both counters.
  const { pepp_count: boosts = 0, comment_count: comments = 0 } = data;
  // Filled when the entry also has a title. Without one, entryTitle already uses the activity as
  // the heading, and it would stand there twice.
  const activity = 'activity' in data && data.title ? shownName(data.activity) : '';
  const isWorkout = entry.type === 'workout';

  return (
    <View style={styles.header}>
      {displayDate && data.date ? (
        <Text variant="tabText" onPicture>
          {dateText(data.date, 'DD MMMM YYYY')}
        </Text>
      ) : null}
      <Text role="heading" variant="h1" onPicture align="center" numberOfLines={3}>
        {entryTitle(entry)}
      </Text>
      {activity ? (
        <Text onPicture numberOfLines={1}>
          {activity}
        </Text>
      ) : null}
      {isWorkout && isFriend && user ? (
        <View style={styles.owner}>
          <Avatar uri={user.image} name={displayName(user)} size={24} />
          <Text variant="h7" onPicture numberOfLines={1} style={styles.name}>
            {displayName(user)}
          </Text>
        </View>
      ) : null}
      <View style={styles.facts}>
        {/* A template has neither a status nor a result. */}
        {isKnowledge(data) ? null : <HeaderValue entry={entry} selectedDate={selectedDate} />}
        {isWorkout ? (
          <View style={styles.counters}>
            <Counter icon="boost_small" count={boosts} label={strings('notations.boosts_x', { boosts })} />
            <Counter icon="comments_small" count={comments} label={strings('notations.comments_x', { comments })} />
          </View>
        ) : null}
      </View>
    </View>
  );
}

/**
 * pointerEvents none on the header lets touches through to whatever lies beneath the texts.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: 2, paddingHorizontal: 16, paddingVertical: 12, pointerEvents: 'none' },
  owner: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 4 },
  name: { flexShrink: 1 },
  facts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 14,
    rowGap: 4,
    marginTop: 4,
  },
  counters: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  counter: { flexDirection: 'row', alignItems: 'center', gap: 5 },
});
