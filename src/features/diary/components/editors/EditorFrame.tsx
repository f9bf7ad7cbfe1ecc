import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { style as brand, type ImageName } from '@/config/style';
import { strings } from '@/i18n/strings';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { BusyCover } from '@/ui/feedback/BusyCover';
import { FormScreen } from '@/ui/layout/FormScreen';
import { Picture } from '@/ui/Picture';

interface Props {
  title: string;
  picture?: ImageName;
  saveText: string;
  editor: { loading: boolean; saving: boolean; save: () => void };
  incomplete?: boolean;
  children: ReactNode;
}

/** The screen around the fields of an entry. While it saves, a layer takes every touch. */
export function EditorFrame({ title, picture, saveText, editor, incomplete, children }: Props) {
  const disabled = incomplete || editor.loading;
  const button = (
    <GradientButton text={saveText} size="large" colorPreset="primary" disabled={disabled} onPress={editor.save} />
  );
  return (
    <View style={styles.screen}>
      <FormScreen title={title} height={64} footer={button} contentStyle={styles.content}>
        {picture ? (
          <View style={styles.picture}>
            <Picture name={picture} fill />
          </View>
        ) : null}
        {children}
      </FormScreen>
      {editor.saving ? <BusyCover title={strings('saving')} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { paddingTop: 8 },
  picture: {
    height: 200,
    borderRadius: brand.radius,
    overflow: 'hidden',
    backgroundColor: brand.colors.dark_background,
  },
});
