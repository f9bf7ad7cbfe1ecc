/*
 * Wraps an editor's fields in a screen with a title, a save button and an optional picture on top.
 * The draft stays with the caller; the editor object supplies the save action and the flags that
 * steer the button.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand, type ImageName } from '@/config/style';
import { EditorScreen } from '@/ui/layout/EditorScreen';
import { Picture } from '@/ui/Picture';

interface Props {
  title: string;
  picture?: ImageName;
  saveText: string;
  /**
   * Loading disables the button, so a draft that is still being filled is not saved from it.
   */
  editor: { loading: boolean; saving: boolean; save: () => void };
  /**
   * Set by the caller while a required value is missing; left out, it blocks nothing.
   */
  incomplete?: boolean;
  children: ReactNode;
}

/** The screen around the fields of an entry. */
export function EditorFrame({ title, picture, saveText, editor, incomplete, children }: Props) {
  return (
    <EditorScreen
      title={title}
      action={{ text: saveText, disabled: incomplete || editor.loading, onPress: editor.save }}
      saving={editor.saving}
      contentStyle={styles.content}
    >
      {picture ? (
        <View style={styles.picture}>
          <Picture name={picture} fill />
        </View>
      ) : null}
      {children}
    </EditorScreen>
  );
}

const styles = StyleSheet.create({
  content: { gap: 8, paddingTop: 8 },
  picture: {
    marginBottom: 8,
    height: 200,
    borderRadius: brand.radius,
    overflow: 'hidden',
    backgroundColor: brand.colors.dark_background,
  },
});
