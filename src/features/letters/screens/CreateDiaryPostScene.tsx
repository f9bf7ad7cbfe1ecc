import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { today } from '@/lib/days';
import { useSubmit } from '@/lib/useSubmit';
import type { ScreenProps } from '@/navigation/types';
import { useAppDispatch } from '@/store/hooks';
import { saveImageNotation, updateImageNotation } from '@/store/training/saveImages';
import { TextInput } from '@/ui/fields/TextInput';
import { WritingScreen } from '../components/WritingScreen';

/** Writes a post of the journal, or rewrites one. */
export function CreateDiaryPostScene({ route, navigation }: ScreenProps<'qn_create_diary_post'>) {
  const { item, onUpdate } = route.params ?? {};
  const id = item?.data.id;
  const dispatch = useAppDispatch();
  const written = { title: item?.data.title ?? '', content: item?.data.description ?? '' };
  const [title, setTitle] = useState(written.title);
  const [content, setContent] = useState(written.content);

  // Both actions close the screen themselves, after a success.
  const save = useSubmit(async () => {
    if (!id) return dispatch(saveImageNotation([], title, content, today(), true));
    const saved = await dispatch(updateImageNotation({ id, title, comment: content, date: today() }));
    if (saved) onUpdate?.({ title, content });
  });

  const hint = strings('diary.write_title_placeholder');
  return (
    <WritingScreen
      title={strings('diary.write_title')}
      buttons={[
        { icon: 'info_button', label: strings('home.help_guide'), action: () => navigation.navigate('qn_help_guide') },
      ]}
      value={content}
      onChangeText={setContent}
      placeholder={strings('diary.write_content_placeholder')}
      action={{ text: strings(id ? 'update' : 'save'), onPress: save.run }}
      saving={save.busy}
      changed={title !== written.title || content !== written.content}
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
