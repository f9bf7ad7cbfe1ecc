/*
 * Draws a workout as a picture card with its figures, and opens the workout when pressed. The
 * figures are worked out once and used twice, on the picture and in the spoken label. The author
 * row above and the action bar below stay separate press targets.
 */
import { entryPictureUrl } from '@/api/logging/iconAddresses';
import type { WorkoutItem } from '@/api/social/records';
import { PictureHero } from '@/features/diary/components/cards/PictureHero';
import { dateText } from '@/i18n/dates';
import { shownName } from '@/i18n/shownName';
import { joinTexts } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { Touchable } from '@/ui/buttons/Touchable';
import { type FigureOptions, workoutFigures } from '../../workoutFigures';
import { AuthorLink, CardActions, CardFrame, type FeedOperations } from './parts';

/**
 * The options are not named one by one below: whatever is left after item and operations goes to
 * workoutFigures.
 */
interface Props extends FigureOptions {
  item: WorkoutItem;
  operations: FeedOperations;
}

export function FlowWorkoutCard({ item, operations, ...options }: Props) {
  const { object: workout, user } = item;
  // An empty title falls back to the activity too, which ?? would not do.
  const title = shownName(workout.title || workout.activity);
  const figures = workoutFigures(workout, options);
  // The press target has one label for everything in it, so each figure is put into words here: a
  // title "Time" with the value "30" is spoken as "Time 30".
  const spoken = figures.map((figure) => joinTexts([figure.title, figure.value], ' '));

  const open = () =>
    ReactNavigationActions.notation({
      notation: { type: item.type, data: workout, user },
      callerName: 'flowWorkoutCard',
      // Lets the opened screen have this item reloaded in the list. In a list without refreshItem
      // it does nothing.
      refreshSource: () => operations.refreshItem?.(item.id),
    });

  return (
    <CardFrame>
      <AuthorLink user={user} when={dateText(workout.date, 'D MMMM')} />
      <Touchable label={[title, ...spoken].join(', ')} onPress={open} pressedOpacity={0.85}>
        <PictureHero
          face={{
            title,
            subtitle: dateText(workout.date, 'ddd[, ]D MMMM'),
            picture: entryPictureUrl(workout),
            figures,
          }}
        />
      </Touchable>
      <CardActions item={item} operations={operations} />
    </CardFrame>
  );
}
