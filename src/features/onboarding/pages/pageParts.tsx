/*
 * Supplies the buttons, field card and round emblem that the onboarding pages share. Their colours
 * are worked out once, when the module loads, from the brand's onboarding text colour: white text
 * means a coloured ground with white buttons, anything else a light ground with buttons in the
 * primary colour.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { singleTap } from '@/platform/singleTap';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { OutlineButton } from '@/ui/buttons/OutlineButton';
import { Icon, type IconSource } from '@/ui/images/Icon';
import { Card } from '@/ui/layout/Card';

const { primary, onboarding, white } = brand.colors;

/**
 * Compares the colours as written, so white has to be spelt the same way in both brand values.
 */
export const onLightGround = onboarding.text !== white;

/** White on a coloured ground, where any other colour would fight with it. */
const [face, ink] = onLightGround ? [primary, white] : [white, onboarding.end];

interface NextButtonProps {
  /** "Next" unless given. */
  text?: string;
  size?: 'medium' | 'large';
  disabled?: boolean;
  loading?: boolean;
  onPress: () => void;
}

export function NextButton({
  text = strings('onboarding.save_button.next'),
  size = 'large',
  onPress,
  ...button
}: NextButtonProps) {
  // The same colour at both ends gives a gradient button a flat face.
  return (
    <GradientButton
      text={text}
      size={size}
      colors={[face, face]}
      textStyle={styles.title}
      style={size === 'medium' && styles.narrow}
      onPress={singleTap(onPress)}
      {...button}
    />
  );
}

export function SkipButton({
  text = strings('onboarding.skip'),
  onPress,
  loading,
}: Pick<NextButtonProps, 'text' | 'onPress' | 'loading'>) {
  return (
    <OutlineButton size="large" text={text} color={onboarding.text} loading={loading} onPress={singleTap(onPress)} />
  );
}

/** Fields and their red messages need a light ground. */
export function FieldCard({ children }: { children: ReactNode }) {
  return <Card style={styles.card}>{children}</Card>;
}

/**
 * The icon's 50 and a padding of 28 on both sides make 106, and the radius of 53 is half of that,
 * hence a circle. The `1F` appended to the text colour is its alpha, 31 of 255 or about 12%, which
 * needs a six-digit hex colour.
 */
export function Emblem({ icon }: { icon: IconSource }) {
  return (
    <View style={styles.emblem}>
      <Icon icon={icon} size={50} color={onboarding.text} />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { color: ink },
  narrow: { minWidth: 84, height: 44 },
  card: { gap: 12 },
  emblem: { padding: 28, borderRadius: 53, backgroundColor: `${onboarding.text}1F` },
});
