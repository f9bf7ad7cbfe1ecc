/*
 * Shows a coach's task, and below it either a form for the member's comment and pictures or a
 * report of what was sent. What is typed lives in local state, which starts from anything left
 * behind by an earlier failed save. Saving goes through `completeTask`: success closes the route,
 * and failure puts the typed values aside for the next visit. Whether the form shows depends on a
 * delayed copy of the status, so that it does not vanish in the middle of a save.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PictureRecord, TaskData } from '@/api/diary/records';
import { brand } from '@/config/style';
import { displayName } from '@/features/common/displayName';
import { useDiscardQuestion } from '@/features/common/useDiscardQuestion';
import { useLeftBehind } from '@/features/common/useLeftBehind';
import { dateText } from '@/i18n/dates';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import { useCloseRoute } from '@/navigation/useCloseRoute';
import { completeTask } from '@/store/diary/entry/completeTask';
import { useAppDispatch } from '@/store/hooks';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { Avatar } from '@/ui/images/Avatar';
import { CardSection, prose, Section } from '@/ui/layout/Section';
import { ImageEditor, type ImageEdits } from '@/ui/photos/ImageEditor';
import { Text } from '@/ui/text/Text';
import { isOpenTask } from '../../isOpenTask';
import { CommentsEditor } from '../CommentsEditor';
import { Attachments } from '../detail/Attachments';
import type { Owner } from '../detail/CrewliftPoints';
import { Description } from '../detail/Description';
import { Images } from '../Images';

/**
 * What a failed save leaves behind. An undefined field means that it was not touched, so the
 * task's own value still counts.
 */
interface Typed {
  comment?: string;
  pictures?: ImageEdits<PictureRecord>;
}

interface Props {
  data: TaskData;
  user: Owner;
  editMode?: boolean;
  showMedia: boolean;
}

/**
 * Shows nothing for a task with neither a comment nor pictures, so the name and date never stand
 * alone.
 */
function Report({ data: { comment, images, date }, user }: Pick<Props, 'data' | 'user'>) {
  if (!comment && !images?.length) return null;
  return (
    <CardSection>
      <Images images={images} titleString={strings('my_comments')} horizontal={false} />
      <View style={styles.row}>
        <Avatar uri={user.image} name={displayName(user)} size={30} />
        <View style={styles.wide}>
          <Text variant="h7">{displayName(user)}</Text>
          <Text variant="smallLabel" color={brand.colors.light_text}>
            {dateText(date, 'DD MMMM YYYY')}
          </Text>
        </View>
      </View>
      {comment ? <Text style={prose}>{comment}</Text> : null}
    </CardSection>
  );
}

export function Task({ data, user, editMode, showMedia }: Props) {
  const dispatch = useAppDispatch();
  const close = useCloseRoute();
  // A task without an id is told apart by its scheduling info, written out as JSON to make a text
  // key.
  const left = useLeftBehind<Typed>(`task ${data.id ?? JSON.stringify(data.scheduled_notation_info)}`);
  const [typed, setTyped] = useState(left.typed?.comment);
  const [pictures, setPictures] = useState(left.typed?.pictures);
  // With `??` a comment that was cleared to '' stays cleared; `||` would bring the stored one
  // back.
  const comment = typed ?? data.comment;

  // The empty lists come first so that `pictures` can replace them; when it is undefined, the
  // spread adds nothing and the lists stay empty. The form is closed only after a truthy answer,
  // and otherwise both inputs are kept.
  const save = useSubmit(async () => {
    if (await dispatch(completeTask(data, { addedImages: [], deletedImageIds: [], ...pictures, comment }))) close();
    else left.leave({ comment, pictures });
  });
  // A missing comment counts as '', so typing a word and erasing it again does not make a change.
  // Any update from the picture editor does count as one.
  useDiscardQuestion((comment ?? '') !== (data.comment ?? '') || pictures !== undefined, save.busy);
  // The task is performed before its pictures are up, and the form stays until they are.
  const [sentAs, setSentAs] = useState(data.status);
  // Setting state while rendering makes React render again at once. The copy then equals the
  // status, which ends the loop; during a save the copy keeps its old value.
  if (!save.busy && sentAs !== data.status) setSentAs(data.status);
  const editable = editMode || isOpenTask(sentAs);

  // A skipped task gets the button even where the form is not shown, and can so still be saved as
  // performed. Typing is ignored during a save, since the comment has already been handed over.
  return (
    <>
      <Description
        title={strings('notations.description')}
        text={data.coach_instruction}
        coachinfo={data.coachinfo}
        score={data.score}
        user={user}
      />
      {showMedia ? <Attachments data={data} /> : null}
      <Images images={data.image} />
      {editable ? (
        <CardSection>
          <View style={[styles.row, styles.top]}>
            <Avatar uri={user.image} name={displayName(user)} size={30} />
            <CommentsEditor comment={comment} onTextUpdate={(text) => save.busy || setTyped(text)} />
          </View>
          <ImageEditor images={data.images} edits={left.typed?.pictures} editable={!save.busy} onUpdate={setPictures} />
        </CardSection>
      ) : (
        <Report data={data} user={user} />
      )}
      {editable || sentAs === 'skipped' ? (
        <Section>
          <GradientButton
            text={strings(editMode ? 'home.account.save_button.save' : 'notations.save_as_performed')}
            size="large"
            colorPreset="primary"
            loading={save.busy}
            onPress={save.run}
          />
        </Section>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  top: { alignItems: 'flex-start' },
  wide: { flex: 1 },
});
