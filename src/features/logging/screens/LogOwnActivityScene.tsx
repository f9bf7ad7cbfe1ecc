/*
 * Edits an activity as a local draft and sends it with saveActivity. The route name picks the
 * variant, which decides whether ratings are shown and is passed on to toTorvaneRecord. For an
 * activity that already has an id, the save first fetches the stored version and lays the member's
 * own changes over it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TorvaneDraft } from '@/api/logging/torvaneRecords';
import { useDiscardQuestion } from '@/features/common/useDiscardQuestion';
import { strings } from '@/i18n/strings';
import { today } from '@/lib/days';
import { changesOf } from '@/lib/records';
import { useSubmit } from '@/lib/useSubmit';
import type { ScreenProps } from '@/navigation/types';
import { useCloseRoute } from '@/navigation/useCloseRoute';
import { isBusy } from '@/store/busy';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { uploadingPicture } from '@/store/logging/saving';
import { getActivity_nostate, saveActivity } from '@/store/logging/torvane/actions';
import { latestFrom } from '@/store/sending';
import { CommentBox } from '@/ui/fields/CommentBox';
import { DateRow } from '@/ui/fields/DateRow';
import { EditorScreen } from '@/ui/layout/EditorScreen';
import { ImageEditor } from '@/ui/photos/ImageEditor';
import { DurationRow } from '../components/fieldRows';
import { HeaderCard } from '../components/HeaderCard';
import { RatingRows } from '../components/RatingRows';
import { getDuration } from '../duration';
import { ownLogVariants, toTorvaneRecord } from '../ownLog';
import { NO_PHOTO_EDITS } from '../saveCurrentWorkout';

/** The log screen of Torvane and Morvanta. Nothing leaves it before the save. */
export function LogOwnActivityScene({ route }: ScreenProps<'logTorvaneActivity' | 'logMorvantaActivity'>) {
  const { name, params } = route;
  const { rated } = ownLogVariants[name];
  const dispatch = useAppDispatch();
  const close = useCloseRoute();
  const uploading = useAppSelector((state) => isBusy(state, uploadingPicture));
  const [draft, setDraft] = useState<TorvaneDraft>(params.activity ?? {});
  // `today` is passed as the initializer and runs once, so the day does not shift when the form
  // stays open past midnight.
  const [openedOn] = useState(today);
  const [photos, setPhotos] = useState(NO_PHOTO_EDITS);
  // Merges into the held draft and not the rendered one, so two updates before the next render
  // both count.
  const update = (fields: TorvaneDraft) => setDraft((held) => ({ ...held, ...fields }));
  // The draft as it was opened. Both the discard question and the merge at the save measure
  // changes against it, so it must not follow later edits.
  const [first] = useState(draft);
  // Serves twice: on the draft for what is shown, and on the merged activity for what is sent.
  const recordOf = (fields: TorvaneDraft) => toTorvaneRecord(fields, rated, params.date || openedOn);
  const record = recordOf(draft);

  const save = useSubmit(async () => {
    // Another phone may have changed meanwhile what was left alone here.
    const stored = record.id ? await dispatch(latestFrom(getActivity_nostate(record.id))) : null;
    // Null stands for a new activity with nothing to fetch; undefined means the fetch brought no
    // record. Saving then would risk overwriting newer values, so the form stays open.
    if (stored === undefined) return;
    // If only the title was edited here and another phone has meanwhile added a comment, the
    // result has the new title and that comment.
    const latest = stored ? { ...stored, ...changesOf(first, draft) } : draft;
    if (!(await dispatch(saveActivity(recordOf(latest), photos.addedImages, photos.deletedImageIds)))) return;
    // The caller gets the merged draft, not the record that recordOf built for sending.
    params.callback?.(latest);
    close();
  });

  // Compared by identity: `update` makes a new object each time, so typing a text and restoring it
  // still counts as a change.
  useDiscardQuestion(draft !== first || photos !== NO_PHOTO_EDITS, save.busy);

  // Comes after the hooks, which must run on each render; the empty draft above lets them do so
  // without an activity.
  if (!params.activity) return null;
  return (
    <EditorScreen
      title={strings('log_activity.log_activity_title')}
      action={{ text: strings('workout.save_activity'), onPress: save.run }}
      saving={save.busy}
      savingDetail={uploading ? strings('workout.uploading_photo') : undefined}
      contentStyle={styles.content}
    >
      <HeaderCard
        picture={photos.addedImages[0] ?? draft.header_url ?? params.header_url}
        name={draft.activity || draft.name || draft.title}
        title={draft.title}
        titleHint={strings('log_activity.activity_title_hint')}
        onChangeTitle={(title) => update({ title })}
      />
      <View style={styles.rows}>
        <DurationRow value={getDuration(draft.duration)} onChange={(duration) => update({ duration })} />
        {rated ? <RatingRows record={record} update={update} /> : null}
        <DateRow value={record.date} onChange={(date) => update({ date })} />
      </View>
      <CommentBox value={draft.comment} onChange={(comment) => update({ comment })} />
      <ImageEditor images={draft.images} onUpdate={setPhotos} />
    </EditorScreen>
  );
}

const styles = StyleSheet.create({ content: { paddingTop: 8 }, rows: { gap: 8 } });
