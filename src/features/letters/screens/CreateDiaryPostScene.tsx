/*
 * Lets the member write a post or change one, with a title field above the text. Saving first
 * fetches the stored entry of an existing post, so that changes made elsewhere are taken in rather
 * than overwritten. Where the save does not succeed, title and text are handed over to be left
 * behind, and what was left is preferred to the written title when the screen opens again.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { useLeftBehind } from '@/features/common/useLeftBehind';
import { strings } from '@/i18n/strings';
import { today } from '@/lib/days';
import { useSubmit } from '@/lib/useSubmit';
import { pageOnTop } from '@/navigation/AppNavigation';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { ScreenProps } from '@/navigation/types';
import { loadStoredEntry } from '@/store/diary/entry/storedEntry';
import { useAppDispatch } from '@/store/hooks';
import { saveImageNotation, updateImageNotation } from '@/store/logging/saveImages';
import { latestFrom } from '@/store/sending';
import { TextInput } from '@/ui/fields/TextInput';
import { WritingScreen } from '../components/WritingScreen';
import { useSharedText } from '../useSharedText';

/** Writes a post of the journal, or rewrites one. */
export function CreateDiaryPostScene({ route }: ScreenProps<'qn_create_diary_post'>) {
  const { item, onUpdate } = route.params ?? {};
  // Its presence decides between updating and creating, and also the label of the button and the
  // focus on the title.
  const id = item?.data.id;
  const dispatch = useAppDispatch();
  const written = { title: item?.data.title ?? '', text: item?.data.description ?? '' };
  // Title and text are left behind under names built from this, so those of one post do not turn
  // up in another.
  const name = `journal post ${id}`;
  const leftTitle = useLeftBehind<string>(`${name} title`);
  const [title, setTitle] = useState(leftTitle.typed ?? written.title);
  const { text, setText, settle, leave } = useSharedText(written.text, name);
  const leaveAll = () => {
    leftTitle.leave(title);
    leave();
  };

  // Both actions close the screen themselves, after a success.
  const save = useSubmit(async () => {
    const page = pageOnTop();
    // Null for a new post, as there is nothing to fetch. For an existing one, undefined ends the
    // save here, with the typed words left behind.
    const stored = id ? await dispatch(latestFrom(loadStoredEntry('image', id))) : null;
    if (stored === undefined) return leaveAll();
    // One that was deleted on another phone meanwhile becomes a new one.
    const create = () => dispatch(saveImageNotation([], title, text, today(), true));
    if (!id || !stored) return (await page.goOn(create)) || leaveAll();
    const content = settle(stored.description ?? '');
    // Without a settled text nothing is sent, and the screen stays as it is.
    if (content === undefined) return;
    // A title that the member did not touch gives way to the stored one. If it was "A" on opening
    // and is "B" in the store by now, "B" is sent; had the member typed "C", it would be "C".
    const newTitle = title === written.title ? (stored.title ?? '') : title;
    const saved = await page.goOn(() =>
      dispatch(updateImageNotation({ id, title: newTitle, comment: content, date: today() })),
    );
    // The caller gets what was sent, which may differ from what was typed here.
    if (saved) onUpdate?.({ title: newTitle, content });
    else leaveAll();
  });

  const hint = strings('diary.write_title_placeholder');
  return (
    <WritingScreen
      title={strings('diary.write_title')}
      buttons={[
        {
          icon: 'info_button',
          label: strings('home.help_guide'),
          action: () => ReactNavigationActions.qn_help_guide(),
        },
      ]}
      value={text}
      onChangeText={setText}
      placeholder={strings('diary.write_content_placeholder')}
      action={{ text: strings(id ? 'update' : 'save'), onPress: save.run }}
      saving={save.busy}
      changed={title !== written.title || text !== written.text}
    >
      <TextInput
        label={hint}
        placeholder={hint}
        value={title}
        onChangeText={setTitle}
        autoFocus={!id}
        editable={!save.busy}
        returnKeyType="done"
        style={styles.title}
      />
    </WritingScreen>
  );
}

const styles = StyleSheet.create({
  title: {
    ...brand.fonts.h2,
    height: 56,
    marginHorizontal: 20,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: brand.colors.border,
  },
});
