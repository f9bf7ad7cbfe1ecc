import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { brand } from '@/config/style';
import { useDiscardQuestion } from '@/features/common/useDiscardQuestion';
import { strings } from '@/i18n/strings';
import { TopBar } from '@/ui/bars/TopBar';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { BusyCover } from '@/ui/feedback/BusyCover';
import { TextInput } from '@/ui/fields/TextInput';
import { PageFooter } from '@/ui/layout/PageFooter';
import { Screen } from '@/ui/layout/Screen';
import { useKeyboardOverlap } from '@/ui/layout/useKeyboardOverlap';

/** What a screen with an open keyboard needs to show more than the text. */
const ROOMY = 480;

interface Props extends Pick<ComponentProps<typeof TopBar>, 'title' | 'buttons'> {
  /** Over the text. On a small phone it gives way to the keyboard. */
  intro?: ReactNode;
  /** Over the text, also while the member types. */
  children?: ReactNode;
  value: string;
  onChangeText: (text: string) => void;
  placeholder: string;
  autoFocus?: boolean;
  action: { text: string; onPress: () => void };
  saving: boolean;
  /** Whether something would be lost by going back. */
  changed: boolean;
}

/** A page to write on: the text has all the room that the keyboard leaves, and scrolls by itself. */
export function WritingScreen({
  title,
  buttons,
  intro,
  children,
  action,
  saving,
  changed,
  placeholder,
  ...input
}: Props) {
  useDiscardQuestion(changed, saving);
  const { frame, covered } = useKeyboardOverlap();
  const { height } = useWindowDimensions();
  const isTight = covered > 0 && height - covered < ROOMY;
  return (
    <Screen background={brand.colors.container_background}>
      <View aria-hidden={saving} style={styles.fill}>
        <TopBar title={title} buttons={buttons} />
        <View {...frame} style={[styles.fill, { paddingBottom: covered }]}>
          {isTight ? null : intro}
          {children}
          <TextInput
            {...input}
            label={placeholder}
            placeholder={placeholder}
            // What was typed now would not be saved.
            editable={!saving}
            multiline
            doneBar
            style={[styles.fill, styles.text]}
          />
          <PageFooter>
            <GradientButton {...action} size="large" colorPreset="primary" />
          </PageFooter>
        </View>
      </View>
      {saving ? <BusyCover title={strings('saving')} /> : null}
    </Screen>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  text: {
    ...brand.fonts.large_body,
    paddingHorizontal: 20,
    paddingVertical: 16,
    lineHeight: 26,
    textAlignVertical: 'top',
  },
});
