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
import { growthBeside, picturePlace, ShadedTexts } from '@/ui/images/ShadedTexts';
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
        <View style={styles.head}>
          <RemotePicture uri={entryPictureUrl(workout)} style={picturePlace.besideTexts} />
          <ShadedTexts beside style={styles.texts}>
            <Text variant="h3" onPicture numberOfLines={3} maxFontSizeMultiplier={growthBeside(title, 'h3', 16)}>
              {title}
            </Text>
            <Text variant="tabText" onPicture>
              {dateText(workout.date, 'ddd[, ]D MMMM')}
            </Text>
          </ShadedTexts>
        </View>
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
  hero: { backgroundColor: brand.colors.dark_background },
  head: { minHeight: 96 },
  texts: { gap: 1, padding: 16 },
  figures: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    gap: 6,
    padding: 8,
    paddingBottom: 16,
  },
  figure: { alignItems: 'center', gap: 1 },
});
