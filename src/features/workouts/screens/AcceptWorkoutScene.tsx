/*
 * Shows a workout that somebody sent and lets the member accept or deny it. The route's id drives
 * the load; accepting stores the new copy's template id, and that id brings up a dialog for
 * opening the workout or closing. Every way out goes through `leave`, which closes this route
 * before it goes anywhere else. Denying only leaves and sends nothing.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { Id } from '@/navigation/route';
import type { ScreenProps } from '@/navigation/types';
import { useCloseRoute } from '@/navigation/useCloseRoute';
import { showFailure } from '@/store/dialogs';
import { useAppDispatch } from '@/store/hooks';
import { loadWorkoutTemplate } from '@/store/player/actions';
import { acceptCopyRequest, getCopyRequest } from '@/store/workouts/copyRequests';
import { TopBar } from '@/ui/bars/TopBar';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { MessageDialog } from '@/ui/feedback/MessageDialog';
import { Screen } from '@/ui/layout/Screen';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { useLoad } from '@/ui/lists/useLoad';
import { Picture } from '@/ui/Picture';
import { SharedWorkout } from '../components/SharedWorkout';

const main = { size: 'medium', colorPreset: 'primary' } as const;
const lesser = { size: 'medium', colorPreset: 'light_with_border' } as const;

export function AcceptWorkoutScene({ route, navigation }: ScreenProps<'accept_workout'>) {
  const { id } = route.params;
  const dispatch = useAppDispatch();
  const close = useCloseRoute();
  const { result, loading, gone, onRefresh } = useLoad(() => dispatch(getCopyRequest(id)), id);
  // The id of the request is kept with the template, because the route can change to another
  // request while this component, and so its state, lives on.
  const [accepted, setAccepted] = useState<{ id: Id; templateId: number }>();
  const accept = useSubmit(async () => {
    // Without a loaded request there is no title to pass on, so nothing is sent. A falsy answer
    // leaves `accepted` unset and the buttons in place.
    const copy = result && (await dispatch(acceptCopyRequest(id, result.object.title)));
    if (copy) setAccepted({ id, templateId: copy.template_id });
  });
  // Worked out on each render instead of being reset. If request 7 gave template 31, `templateId`
  // is 31 while the route says 7, and undefined as soon as it says 8, which takes the dialog away.
  const templateId = accepted?.id === id ? accepted.templateId : undefined;

  // The order matters: this route is closed first, and `after` then navigates from what lies
  // beneath. The other way round, the close could fall on the page that had just been opened.
  const leave = (after?: () => void) => {
    close();
    after?.();
  };
  const openWorkout = useSubmit(async () => {
    if (!templateId) return;
    // The template is loaded before leaving, so a failure is reported while the dialog is still
    // there to press again.
    const isLoaded = await dispatch(loadWorkoutTemplate(templateId, showFailure));
    // Focus is checked after the wait, since the member may have gone elsewhere meanwhile and
    // should not be pulled into the workout.
    if (isLoaded && navigation.isFocused()) leave(() => ReactNavigationActions.workout({ templateId }));
  });

  // These two states are only for when there is no request to show. A `result` in hand wins over
  // both, also while `loading` is true.
  let content = loading ? <LoadingState /> : <FailedState gone={gone} onRetry={onRefresh} />;
  if (result) {
    content = (
      <>
        <SharedWorkout sender={result.sender} object={result.object} />
        <View style={styles.buttons}>
          <GradientButton {...lesser} text={strings('workout.deny')} onPress={() => leave()} style={styles.half} />
          <GradientButton
            {...main}
            text={strings('workout.accept')}
            loading={accept.busy}
            onPress={accept.run}
            style={styles.half}
          />
        </View>
      </>
    );
  }

  // The dialog is drawn beside the content, not in its place, so the request stays visible behind
  // it. Dismissing it leaves the screen without opening the workout.
  return (
    <Screen>
      <TopBar title={strings('workout.accept_workout')} />
      {content}
      {templateId ? (
        <MessageDialog
          picture={<Picture name="exercycle" size={72} color={brand.colors.primary} />}
          title={strings('workout.workout_ready_run')}
          text={strings('workout.accept_success_subheader')}
          onClose={() => leave()}
        >
          <GradientButton
            {...main}
            text={strings('workout.go_to_workout')}
            loading={openWorkout.busy}
            onPress={openWorkout.run}
          />
          <GradientButton
            {...lesser}
            text={strings('workout.close')}
            onPress={() => leave(() => ReactNavigationActions.favorites())}
          />
        </MessageDialog>
      ) : null}
    </Screen>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 12, padding: 20 },
  half: { flex: 1, minWidth: 0, height: 48 },
});
