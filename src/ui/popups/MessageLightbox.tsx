import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { GradientButton } from '../buttons/GradientButton';
import { Text } from '../text/Text';
import { BaseLightbox } from './BaseLightbox';
import { usePopup } from './usePopup';

interface Choice {
  text: string;
  /** Runs once the lightbox is gone. */
  action?: () => void;
}

interface Props {
  header?: string;
  text?: string;
  /** The last one is the main choice. By default a lone "OK". */
  buttons?: readonly Choice[];
  /** From edge to edge, over the header. */
  picture?: ReactNode;
  /** Drawn under the text. */
  children?: ReactNode;
}

/** A lightbox that tells something. A long message scrolls above its buttons, each of which closes it. */
export function MessageLightbox({ header, text, buttons = [{ text: strings('ok') }], picture, children }: Props) {
  const popup = usePopup();
  return (
    <BaseLightbox popup={popup} label={header || text || strings('kit.message')} style={styles.card}>
      {picture}
      <ScrollView tabIndex={0} alwaysBounceVertical={false} contentContainerStyle={styles.message}>
        {header ? (
          <Text role="heading" variant="title" align="center">
            {header}
          </Text>
        ) : null}
        {text ? (
          <Text variant="large_body" align="center" style={styles.text}>
            {text}
          </Text>
        ) : null}
        {children}
      </ScrollView>
      <View style={styles.buttons}>
        {buttons.map((button, index) => (
          <GradientButton
            key={button.text}
            text={button.text}
            size="medium"
            colorPreset={index === buttons.length - 1 ? 'primary' : 'light_with_border'}
            style={styles.button}
            onPress={() => popup.close({ after: button.action, fade: false })}
          />
        ))}
      </View>
    </BaseLightbox>
  );
}

const styles = StyleSheet.create({
  card: { padding: 0 },
  message: { gap: 12, paddingHorizontal: 24, paddingTop: 30, paddingBottom: 8 },
  text: { lineHeight: 23 },
  buttons: { flexDirection: 'row', gap: 12, padding: 24, paddingTop: 16 },
  button: { flex: 1, minWidth: 0, paddingHorizontal: 8 },
});
