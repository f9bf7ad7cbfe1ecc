/*
 * Creates a photo note, or edits a stored one, with a title, a comment and pictures. Whether the
 * route brings a notation with an id decides between updateImageNotation and saveImageNotation.
 * Edits stay in local state until the save; stored pictures are marked for deletion by id, while
 * new ones are a plain list of URIs.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { useDiscardQuestion } from '@/features/common/useDiscardQuestion';
import { strings } from '@/i18n/strings';
import { today } from '@/lib/days';
import { useSubmit } from '@/lib/useSubmit';
import type { ScreenProps } from '@/navigation/types';
import { useAppDispatch } from '@/store/hooks';
import { saveImageNotation, updateImageNotation } from '@/store/logging/saveImages';
import { OutlineButton } from '@/ui/buttons/OutlineButton';
import { CommentBox } from '@/ui/fields/CommentBox';
import { TextInput } from '@/ui/fields/TextInput';
import { useFocusRing } from '@/ui/fields/useFocusRing';
import { EditorScreen } from '@/ui/layout/EditorScreen';
import { pickJpeg } from '@/ui/photos/pickJpeg';
import { NotationPicture } from '../components/photo/NotationPicture';
import { useExplanation } from '../components/photo/useExplanation';

export function ImageNotationEditScene({ route }: ScreenProps<'imageNotation'>) {
  const { editedNotation, callback } = route.params ?? {};
  // The initializer runs once, so a screen left open past midnight keeps the day it was opened on.
  // An empty date in the route also falls back to today.
  const [openedOn] = useState(() => route.params?.date || today());
  // A new note has no id and no stored pictures; `edited` then holds just the date.
  const { id, images: stored = [], ...edited } = editedNotation?.data ?? { date: openedOn };
  const dispatch = useAppDispatch();
  const explanation = useExplanation();
  const { ring, handlers } = useFocusRing({});
  const [date] = useState(edited.date);
  const { title: oldTitle = '', description: oldComment = '' } = edited;
  const [title, setTitle] = useState(oldTitle);
  const [comment, setComment] = useState(oldComment);
  const [newImages, setNewImages] = useState<string[]>([]);
  // Keyed by the id of a stored picture. A marked picture stays in the list, so a second toggle
  // takes the mark off again.
  const [marked, setMarked] = useState<Record<number, boolean>>({});

  // Both actions close the screen themselves, after a success.
  const save = useSubmit(async () => {
    // With stored ids 4 and 7 and marks { 4: true, 7: false }, this gives [4].
    const deletedImages = stored.map((picture) => picture.id).filter((pictureId) => marked[pictureId]);
    // A text that was not touched goes as undefined, which keeps it apart from one that was
    // emptied, sent as ''. The date goes along only when a note is created.
    const action = id
      ? updateImageNotation({
          ...{ id, newImages, deletedImages },
          title: title === oldTitle ? undefined : title,
          comment: comment === oldComment ? undefined : comment,
        })
      : saveImageNotation(newImages, title, comment, date);
    if (await dispatch(action)) callback?.();
  });

  const isChanged = title !== (edited.title ?? '') || comment !== (edited.description ?? '') || newImages.length > 0;
  useDiscardQuestion(isChanged, save.busy);

  const titleHint = strings('log_activity.notation_title_hint');
  // New pictures are numbered on from the stored ones: after two stored, the first new one is 3.
  // Toggling a new picture drops it at once, and those after it move up a number.
  return (
    <EditorScreen
      title={strings('home.button_image')}
      action={{ text: strings('save'), onPress: save.run }}
      saving={save.busy}
      overlay={explanation}
    >
      <TextInput
        {...handlers}
        label={titleHint}
        placeholder={titleHint}
        value={title}
        onChangeText={setTitle}
        returnKeyType="done"
        style={[styles.title, ring]}
      />
      <CommentBox value={comment} onChange={setComment} />
      {stored.map((picture, index) => (
        <NotationPicture
          key={picture.id}
          uri={picture.large_url}
          number={index + 1}
          marked={marked[picture.id]}
          onToggle={() => setMarked({ ...marked, [picture.id]: !marked[picture.id] })}
        />
      ))}
      {newImages.map((uri, index) => (
        <NotationPicture
          key={index}
          uri={uri}
          number={stored.length + index + 1}
          onToggle={() => setNewImages(newImages.filter((_, other) => other !== index))}
        />
      ))}
      <OutlineButton
        text={strings('social.pick_image')}
        size="large"
        color={brand.colors.primary}
        onPress={() => pickJpeg((uri) => setNewImages((held) => [...held, uri]))}
      />
    </EditorScreen>
  );
}

/**
 * Later keys win, so the height, padding and font size must stay below the two brand spreads.
 */
const styles = StyleSheet.create({
  title: {
    ...brand.styles.field,
    ...brand.fonts.subTitle,
    height: 52,
    paddingHorizontal: 14,
    fontSize: 16,
  },
});
