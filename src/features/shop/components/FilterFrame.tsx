/*
 * Lays out a bottom sheet for filters: a row with a clear button, the heading and a done button
 * stays put above a scroll area that takes the filter groups as children. No choice is stored
 * here. The caller answers through isChosen which chips are on, and a press only reports its value
 * back, so a chip changes once the caller renders again with a new answer.
 */
import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { Chip } from '@/ui/buttons/Chip';
import { TextButton } from '@/ui/buttons/TextButton';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { SpokenText } from '@/ui/text/SpokenText';
import { Text } from '@/ui/text/Text';

/**
 * Taken from the sheet's own props, so that FilterFrame can spread them into BottomSheet
 * unchanged.
 */
interface FrameProps extends Pick<ComponentProps<typeof BottomSheet>, 'visible' | 'onClose' | 'closeOnBackdrop'> {
  clear: { text: string; onPress: () => void };
  done: { text: string; onPress: () => void };
  /** Stands under the title while the filters scroll. */
  status?: string;
  children: ReactNode;
}

const { primary, highlight, light_text } = brand.colors;

/** The sheet in which products are filtered. */
export function FilterFrame({ clear, done, status, children, ...sheet }: FrameProps) {
  // The filters get at most two thirds of the window's height: in a window 900 high they scroll
  // beyond 600. Being a hook, it follows a rotation of the device.
  const { height } = useWindowDimensions();
  return (
    <BottomSheet {...sheet} label={strings('discover.filter')}>
      <View style={styles.head}>
        <TextButton {...clear} color={primary} showArrow={false} />
        <Text role="heading" variant="header">
          {strings('discover.filter')}
        </Text>
        <TextButton {...done} color={highlight} showArrow={false} />
      </View>
      {status === undefined ? null : (
        <SpokenText role="status" align="center" color={light_text}>
          {status}
        </SpokenText>
      )}
      <ScrollView style={{ maxHeight: height / 1.5 }} contentContainerStyle={styles.groups}>
        {children}
      </ScrollView>
    </BottomSheet>
  );
}

interface GroupProps<Value> {
  title: string;
  /**
   * The string form of a value is its chip's key, so the values of one group must differ as text:
   * 1 and '1' would clash.
   */
  choices: readonly { value: Value; text: string }[];
  isChosen: (value: Value) => boolean;
  onPress: (value: Value) => void;
}

/**
 * The comma in `<Value,>` makes a .tsx file read this as a type parameter and not as a JSX tag.
 */
export const FilterGroup = <Value,>({ title, choices, isChosen, onPress }: GroupProps<Value>) => (
  <View style={styles.group}>
    <Text role="heading" variant="header">
      {title}
    </Text>
    <View style={styles.chips}>
      {choices.map(({ value, text }) => (
        <Chip key={String(value)} role="checkbox" text={text} chosen={isChosen(value)} onPress={() => onPress(value)} />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingTop: 8,
  },
  groups: { gap: 20, padding: 16, paddingBottom: 32 },
  group: { gap: 12 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
