/*
 * Shows the form for the current workout, whether it is being logged, planned, edited or made into
 * a template. Field edits go straight to the store through `update`, while photo edits stay in the
 * form and are passed along at the save. saveCurrentWorkout then reads the record from the store
 * and tells what became of it, which decides what the callback gets and where the member lands.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FENDRA } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { useDiscardQuestion } from '@/features/common/useDiscardQuestion';
import { shownName } from '@/i18n/shownName';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { RouteParams, ScreenProps } from '@/navigation/types';
import { useCloseRoute } from '@/navigation/useCloseRoute';
import { isBusy } from '@/store/busy';
import { updateNotations } from '@/store/diary/updateNotations';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { updateCurrentWorkout } from '@/store/logging/currentWorkout';
import { savingDraft, uploadingPicture } from '@/store/logging/saving';
import type { CurrentWorkout } from '@/store/logging/state';
import { CommentBox } from '@/ui/fields/CommentBox';
import { DateRow } from '@/ui/fields/DateRow';
import { EditorScreen } from '@/ui/layout/EditorScreen';
import { ImageEditor } from '@/ui/photos/ImageEditor';
import { ActivityInputs } from '../components/activity/ActivityInputs';
import { TemplateChoice } from '../components/activity/TemplateChoice';
import { useCardiogym } from '../components/activity/useCardiogym';
import { HeaderCard } from '../components/HeaderCard';
import { activityName, NO_PHOTO_EDITS, saveCurrentWorkout } from '../saveCurrentWorkout';
import { statusOf } from '../statusOf';
import { useChosenDuration } from '../useChosenDuration';

const modes = {
  edit: { title: 'log_activity.edit_activity_title', button: 'log_activity.save_as_edited' },
  template: { title: 'log_activity.create_template_title', button: 'log_activity.save_as_template' },
  planned: { title: 'log_activity.plan_activity_title', button: 'workout.save_workout' },
  performed: { title: 'log_activity.log_activity_title', button: 'workout.save_workout' },
} as const;

export function LogActivityScene({ route }: ScreenProps<'logActivity'>) {
  const current = useAppSelector((state) => state.training.currentWorkout);
  const draftNumber = useAppSelector((state) => state.training.draftNumber);
  // A save clears the record before the screen has closed. What was there stays in view until then.
  const [shown, setShown] = useState({ workout: current, draftNumber });
  // Setting state during render makes React render again at once; the comparison ends that after
  // one round. The draft number is copied together with its workout, because the busy key of a
  // running save is built from it.
  if (current && current !== shown.workout) setShown({ workout: current, draftNumber });
  // `workout` is passed again after the spread so that its type no longer includes undefined.
  return shown.workout ? <ActivityForm {...route.params} {...shown} workout={shown.workout} /> : null;
}

type Props = RouteParams['logActivity'] & { workout: CurrentWorkout; draftNumber: number };

function ActivityForm({ workout, draftNumber, editMode, callback, returnRoute }: Props) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const close = useCloseRoute();
  // saveCurrentWorkout marks its requests busy under this same key, but not the questions it asks
  // in between, such as the one about a retry.
  const saving = useAppSelector((state) => isBusy(state, savingDraft(draftNumber)));
  const uploading = useAppSelector((state) => isBusy(state, uploadingPicture));
  const [photos, setPhotos] = useState(NO_PHOTO_EDITS);
  const duration = useChosenDuration(workout);
  // Field edits go through here, so that the duration is refreshed before the store changes.
  const update = (fields: CurrentWorkout) => {
    duration.refresh();
    dispatch(updateCurrentWorkout(fields));
  };
  const cardiogym = useCardiogym(workout, (rows) => update({ cardiogym_activities: rows }));

  const save = useSubmit(async () => {
    // No result means the member has more to do, has cancelled or the save failed; the form then
    // stays open.
    const saved = await dispatch(saveCurrentWorkout(duration.shown.seconds, photos, editMode));
    if (!saved) return;
    const isPlain = saved.as === 'activity' && !saved.andTemplate;
    // Has to be read before close(), which can itself take the focus away. False means the member
    // moved to another screen during the save.
    const isOnTop = navigation.isFocused();
    // The callback gets a record only for a changed template. Its second argument is true when
    // this screen was no longer on top.
    if (callback) callback(saved.as === 'changedTemplate' ? saved.record : undefined, !isOnTop);
    else if (isPlain) dispatch(updateNotations());
    close();
    // Going back to the return route is kept to one edition, to a plain activity and to a member
    // who is still here, so nobody is pulled off another screen.
    if (isOnTop && isPlain && isWL(FENDRA) && returnRoute?.params) {
      ReactNavigationActions.popTo(returnRoute.screen, returnRoute.params);
    }
  });

  // A new one waits under "Keep editing", but for a template. Photos never do.
  const [opened] = useState(workout);
  const waits = !editMode && !workout.id && workout.status !== 'template';
  // Both comparisons are by identity. The photos start as the shared NO_PHOTO_EDITS object, so the
  // initial state must be that constant and not an equal copy.
  useDiscardQuestion((!waits && workout !== opened) || photos !== NO_PHOTO_EDITS, save.busy);

  // Anything but a template or a plan, such as a skipped workout or one without a status, gets the
  // form of a performed one.
  const stated = statusOf(workout);
  const status = stated === 'template' || stated === 'planned' ? stated : 'performed';
  // Editing takes precedence for the title and button only. A planned workout under edit still
  // shows its instruction as the note.
  const mode = modes[editMode ? 'edit' : status];
  // What is written ahead of a workout is an instruction; what is written after it, a comment.
  const note = status === 'performed' ? 'comment' : 'coach_instruction';

  // The title is written to template_name as well. If it is left empty when a template is saved,
  // saveCurrentWorkout fills in the activity name. The first photo added in this visit takes the
  // place of the stored header picture.
  return (
    <EditorScreen
      title={strings(mode.title)}
      action={{ text: strings(mode.button), onPress: save.run }}
      saving={saving}
      savingDetail={strings(uploading ? 'workout.uploading_photo' : 'workout.saving')}
      overlay={cardiogym.editor}
      contentStyle={styles.content}
    >
      <HeaderCard
        picture={photos.addedImages[0] ?? workout.header_url}
        name={shownName(activityName(workout))}
        title={workout.title}
        titleHint={strings(`log_activity.activity_title_hint${status === 'template' ? '' : '_optional'}`)}
        onChangeTitle={(title) => update({ title, template_name: title })}
      />
      <View style={styles.rows}>
        {workout.type === 'cardiogym' ? (
          <>
            {workout.template_id ? null : <DateRow value={workout.date} onChange={(date) => update({ date })} />}
            {cardiogym.list}
          </>
        ) : (
          <ActivityInputs workout={workout} duration={duration.shown} update={update} />
        )}
        <CommentBox value={workout[note]} onChange={(text) => update({ [note]: text })} />
      </View>
      <ImageEditor images={workout.images} onUpdate={setPhotos} />
      {status === 'template' ? null : (
        <TemplateChoice checked={workout.saveAsTemplate} onChange={(saveAsTemplate) => update({ saveAsTemplate })} />
      )}
    </EditorScreen>
  );
}

const styles = StyleSheet.create({ content: { paddingTop: 8, paddingBottom: 20 }, rows: { gap: 8 } });
