import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { BackButton } from '@/ui/bars/BackButton';
import { IconButton } from '@/ui/buttons/IconButton';
import { BusyCover } from '@/ui/feedback/BusyCover';
import { KeyboardAwareScrollViewWrapper } from '@/ui/layout/KeyboardAwareScrollViewWrapper';
import { Text } from '@/ui/text/Text';

/** What the flow hands to each of its pages. */
export interface PageProps {
  handleNext: () => unknown;
  /** The first page has none. */
  handlePrevious?: () => void;
  handleClose: () => void;
  /** Takes what the main button of the page on show does, if it saves something: a swipe on does the same. */
  swipeOn?: Ref<SwipeOn>;
}

export interface SwipeOn {
  run: () => unknown;
  busy?: boolean;
}

interface Props {
  picture?: ReactNode;
  heading: string;
  paragraphs?: string[];
  children?: ReactNode;
  buttons: ReactNode;
  saving?: boolean;
  onBack?: () => void;
  onClose?: () => void;
}

const color = brand.colors.onboarding.text;

/** A page of the flow: its contents in the middle, and its buttons at the foot. */
export function Page({ picture, heading, paragraphs = [], children, buttons, saving, onBack, onClose }: Props) {
  return (
    <>
      {onClose ? (
        <View style={styles.bar}>
          {onBack ? <BackButton color={color} onPress={onBack} /> : <View />}
          <IconButton icon="close" size={22} color={color} label={strings('kit.close')} onPress={onClose} />
        </View>
      ) : null}
      <KeyboardAwareScrollViewWrapper
        contentContainerStyle={styles.content}
        footer={<View style={styles.buttons}>{buttons}</View>}
      >
        {picture ? <View style={styles.picture}>{picture}</View> : null}
        <Text role="heading" variant="h1" color={color} align="center">
          {heading}
        </Text>
        {paragraphs.filter(Boolean).map((text) => (
          <Text key={text} size={16} color={color} align="center" style={styles.paragraph}>
            {text}
          </Text>
        ))}
        {children ? <View style={styles.body}>{children}</View> : null}
      </KeyboardAwareScrollViewWrapper>
      {saving ? <BusyCover title={strings('saving')} /> : null}
    </>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 4 },
  content: { flexGrow: 1, justifyContent: 'center', gap: 12, paddingHorizontal: 24, paddingVertical: 20 },
  picture: { alignItems: 'center', marginBottom: 12 },
  paragraph: { lineHeight: 23 },
  body: { gap: 16, marginTop: 12 },
  buttons: { gap: 12, paddingHorizontal: 24, paddingVertical: 12 },
});
