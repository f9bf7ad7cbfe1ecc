import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { ScreenProps } from '@/navigation/types';
import { useCloseRoute } from '@/navigation/useCloseRoute';
import { showFailure } from '@/store/alerts';
import { acceptCopyRequest, getCopyRequest } from '@/store/friend/copyRequests';
import { ACCEPTING_COPY_REQUEST_FAIL } from '@/store/friend/reducer';
import { loadWorkoutTemplate } from '@/store/home/workouts/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { TopBar } from '@/ui/bars/TopBar';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { MessageDialog } from '@/ui/feedback/MessageDialog';
import { Screen } from '@/ui/layout/Screen';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { Picture } from '@/ui/Picture';
import { SharedWorkout } from '../components/SharedWorkout';

const main = { size: 'medium', colorPreset: 'primary' } as const;
const lesser = { size: 'medium', colorPreset: 'light_with_border' } as const;

export function AcceptWorkoutScene({ route }: ScreenProps<'accept_workout'>) {
  const { id } = route.params;
  const dispatch = useAppDispatch();
  const close = useCloseRoute();
  const loading = useAppSelector((state) => state.friend.gettingCopyRequest);
  const accepted = useAppSelector((state) => state.friend.acceptCopyRequest.success);
  const { sender, object, template_id: templateId } = useAppSelector((state) => state.friend.copyRequestData) ?? {};
  const accept = useSubmit(() => dispatch(acceptCopyRequest(id)));

  // Before the first paint, so that nothing of an earlier request shows.
  useLayoutEffect(() => {
    dispatch(ACCEPTING_COPY_REQUEST_FAIL());
    void dispatch(getCopyRequest(id));
  }, [dispatch, id]);

  const leave = (after?: () => void) => {
    close(() => dispatch(ACCEPTING_COPY_REQUEST_FAIL()));
    after?.();
  };
  const openWorkout = async () => {
    if (templateId && (await dispatch(loadWorkoutTemplate(templateId)))) ReactNavigationActions.workout({ templateId });
    else showFailure();
  };

  let content = loading ? <LoadingState /> : <FailedState onRetry={() => dispatch(getCopyRequest(id))} />;
  if (!loading && sender && object) {
    content = (
      <>
        <SharedWorkout sender={sender} object={object} />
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

  return (
    <Screen edges={['top', 'bottom']}>
      <TopBar title={strings('workout.accept_workout')} />
      {content}
      {accepted ? (
        <MessageDialog
          picture={<Picture name="exercycle" size={72} color={brand.colors.primary} />}
          title={strings('workout.workout_ready_run')}
          text={strings('workout.accept_success_subheader')}
          onClose={() => leave()}
        >
          <GradientButton {...main} text={strings('workout.go_to_workout')} onPress={() => leave(openWorkout)} />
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
