/*
 * Frames one page of the activity creator: a bar of progress marks, then a heading, an explanation
 * and the page's own children, which fade and slide in together. The page's name drives it all,
 * giving both its place in the fixed order of steps and its translation keys.
 */
import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { useToggleProgress } from '@/ui/motion/useToggleProgress';
import { Text } from '@/ui/text/Text';

/**
 * The order here is the order of the marks, and the length is the spoken count. Each name is also
 * part of two translation keys, so renaming one means renaming its title and text as well.
 */
export const steps = ['name', 'type', 'burn_level', 'select_icon'] as const;

export type StepName = (typeof steps)[number];

/** One page of the creator, which slides in under the marks of how far it has come. */
export function Step({ name, children }: { name: StepName; children: ReactNode }) {
  const opacity = useToggleProgress(true, 250);
  // Derived from the opacity so that both run as one movement: at 0.5 the page still stands 10 to
  // the right.
  const translateX = opacity.interpolate({ inputRange: [0, 1], outputRange: [20, 0] });
  // For 'type' this is 1, so the first two of the four marks are filled and the label says step 2
  // of 4.
  const at = steps.indexOf(name);
  return (
    <>
      <View
        accessible
        role="img"
        aria-label={strings('logging.step_of', { step: at + 1, count: steps.length })}
        style={styles.marks}
      >
        {steps.map((step, index) => (
          <View key={step} style={[styles.mark, index <= at && styles.reached]} />
        ))}
      </View>
      <Animated.View style={[styles.page, { opacity, transform: [{ translateX }] }]}>
        <Text role="heading" variant="h2" align="center">
          {strings(`log_activity.create_activity_${name}_title`)}
        </Text>
        <Text align="center" color={brand.colors.light_text} style={styles.text}>
          {strings(`log_activity.create_activity_${name}_text`)}
        </Text>
        {children}
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  marks: { flexDirection: 'row', gap: 6 },
  mark: { flex: 1, height: 4, borderRadius: 2, backgroundColor: brand.colors.border },
  reached: { backgroundColor: brand.colors.primary },
  page: { gap: 8, paddingTop: 12 },
  text: { marginBottom: 16, lineHeight: 21 },
});
