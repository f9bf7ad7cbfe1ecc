/*
 * Announces the item that follows in the video mode. An exercise gets its usual info without the
 * popup, and a timed lap or a rest gets a title, with the duration added for a rest.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { secondsText } from '@/i18n/times';
import type { PlayableItem } from '@/store/player/items';
import { Text } from '@/ui/text/Text';
import { PlayerExerciseInfo } from '../exercise/PlayerExerciseInfo';

export function NextItemPreview({ item }: { item: PlayableItem }) {
  // Also worked out for an exercise, where it falls through to the rest's name, but it is rendered
  // only in the branch for the other types.
  const title = item.type === 'timed_lap' ? item.data.title || strings('workout.lap') : strings('workout.rest');
  return (
    <View style={styles.preview}>
      <Text role="heading" variant="subTitle" color={brand.colors.light_text}>
        {strings('workout.next_exercise_button')}
      </Text>
      {item.type === 'exercise' ? (
        <PlayerExerciseInfo item={item} enablePopup={false} />
      ) : (
        <View style={styles.lines}>
          <Text variant="header">{title}</Text>
          {item.type === 'rest' ? <Text color={brand.colors.light_text}>{secondsText(item.data.duration)}</Text> : null}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  preview: { gap: 10, padding: 16 },
  lines: { gap: 3 },
});
