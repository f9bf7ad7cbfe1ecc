import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { entryPictureUrl } from '@/api/logging/iconAddresses';
import type { WorkoutItem } from '@/api/social/records';
import { brand } from '@/config/style';
import { dateText } from '@/i18n/dates';
import { shownName } from '@/i18n/shownName';
import { joinTexts } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { Touchable } from '@/ui/buttons/Touchable';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Text } from '@/ui/text/Text';
import { type FigureOptions, workoutFigures } from '../../workoutFigures';
import { AuthorLink, CardActions, CardFrame, type FeedOperations } from './parts';

interface Props extends FigureOptions {
  item: WorkoutItem;
  operations: FeedOperations;
}

export function FlowWorkoutCard({ item, operations, ...options }: Props) {
  const { object: workout, user } = item;
  const title = shownName(workout.title || workout.activity);
  const figures = workoutFigures(workout, options);
  const spoken = figures.map(({ caption, value, unit }) => joinTexts([caption, value, unit], ' '));

  const open = () =>
    ReactNavigationActions.notation({
      notation: { type: item.type, data: workout, user },
      callerName: 'flowWorkoutCard',
      refreshSource: () => operations.refreshItem?.(item.id),
    });

  return (
    <CardFrame>
      <AuthorLink user={user} when={dateText(workout.date, 'D MMMM')} />
      <Touchable label={[title, ...spoken].join(', ')} onPress={open} pressedOpacity={0.85} style={styles.hero}>
        <RemotePicture
          uri={entryPictureUrl(workout)}
          style={[StyleSheet.absoluteFill, Boolean(workout.route_image_url) && styles.map]}
        />
        <LinearGradient colors={['#00000033', '#000000AA']} style={StyleSheet.absoluteFill} />
        <Text variant="h3" onPicture align="center" numberOfLines={2}>
          {title}
        </Text>
        <Text variant="tabText" onPicture align="center">
          {dateText(workout.date, 'ddd[, ]D MMMM')}
        </Text>
        <View style={styles.figures}>
          {figures.map(({ caption, value, unit }) => (
            <View key={caption} style={styles.figure}>
              <Text variant="smallLabel" onPicture numberOfLines={1}>
                {caption}
              </Text>
              <Text variant="h5" onPicture numberOfLines={1}>
                {value}
                {unit ? <Text variant="tabText" onPicture>{` ${unit}`}</Text> : null}
              </Text>
            </View>
          ))}
        </View>
      </Touchable>
      <CardActions item={item} operations={operations} />
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  hero: {
    minHeight: 120,
    gap: 1,
    paddingHorizontal: 8,
    paddingVertical: 20,
    backgroundColor: brand.colors.dark_background,
  },
  // The dark ground shows through, or white text would be lost on a pale map.
  map: { opacity: 0.68 },
  figures: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly', gap: 6, marginTop: 12 },
  figure: { alignItems: 'center', gap: 1 },
});
