/*
 * Ends a saved workout with either an achievement or a congratulation, and with an offer to keep
 * the product as a favourite. The screen can finish in two ways: by the done button, or by the
 * toast that follows a new favourite once it has hidden. Both run the same function, which sends
 * the rating and then tells the caller.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { WorkoutSaveResult, WorkoutTemplate } from '@/api/workouts/records';
import { FENDRA } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { strings } from '@/i18n/strings';
import { useAppDispatch } from '@/store/hooks';
import { saveWorkoutRating } from '@/store/logging/saveWorkouts';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { Toast } from '@/ui/feedback/Toast';
import { Achievement } from './Achievement';
import { Congratulation } from './Congratulation';
import { useFavourite } from './useFavourite';

interface Props {
  template: Pick<WorkoutTemplate, 'template_id' | 'coachinfo'>;
  achievementInfo?: WorkoutSaveResult | null;
  /** Called once. */
  onComplete: () => void;
}

/** Fills the screen that has just saved a workout as performed. */
export function WorkoutComplete({ template: { template_id, coachinfo }, achievementInfo, onComplete }: Props) {
  const dispatch = useAppDispatch();
  // 0 means that no star was chosen, and such a rating is not sent.
  const [rating, setRating] = useState(0);
  const [toastShown, setToastShown] = useState(false);
  // A product added to the favourites raises the toast, whose hiding finishes the screen. With an
  // achievement no toast is rendered, so the done button is what finishes.
  const favourite = useFavourite(coachinfo, () => setToastShown(true));
  // A ref and not state, because the button and the toast may both call before a redraw, and the
  // second call must see the change at once.
  const finished = useRef(false);
  // Only the first achievement is shown. A null result, a missing list or an empty one gives
  // undefined, and so the congratulation.
  const achievement = achievementInfo?.achievements?.[0];

  const finish = () => {
    if (finished.current) return;
    finished.current = true;
    const productId = coachinfo?.product_id;
    // Not awaited, so onComplete follows without waiting for the rating to be saved.
    if (rating > 0 && template_id && productId) void dispatch(saveWorkoutRating(template_id, productId, rating));
    onComplete();
  };

  return (
    <View style={styles.fill}>
      <ScrollView contentContainerStyle={styles.message}>
        {achievement ? (
          <Achievement achievement={achievement} coach={coachinfo} coachImage={achievementInfo.coachinfo?.image} />
        ) : (
          <Congratulation rating={rating} onRate={coachinfo && isWL(FENDRA) ? setRating : undefined} />
        )}
      </ScrollView>
      <View style={styles.buttons}>
        {favourite.offered ? (
          <GradientButton
            size="large"
            colorPreset="light_with_border"
            text={strings('log_activity.save_as_favorite')}
            loading={favourite.busy}
            onPress={favourite.run}
          />
        ) : null}
        <GradientButton size="large" colorPreset="primary" text={strings('done')} onPress={finish} />
      </View>
      {achievement ? null : (
        <Toast
          title={strings('discover.save_to_favorites_toast_title')}
          text={strings('discover.save_to_favorites_toast_description')}
          display={toastShown}
          onHidden={finish}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  message: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 16 },
  buttons: { gap: 12, padding: 16, paddingBottom: 28 },
});
