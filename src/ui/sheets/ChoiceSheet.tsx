/*
 * Shows a list in a bottom sheet, as a wheel on iOS and as radio rows elsewhere. The owner holds
 * the index: a pick in the radio rows goes out through onIndexChange and comes back as a prop,
 * while onSelect and onCancel tell how the sheet ended.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { device } from '@/platform/device';
import { Touchable } from '../buttons/Touchable';
import { Circle } from '../fields/Circle';
import { Hairline } from '../layout/Hairline';
import { Text } from '../text/Text';
import { BottomSheet } from './BottomSheet';
import { SheetActions } from './SheetActions';
import { type ChoiceListProps, Wheel } from './Wheel';

interface Props extends ChoiceListProps {
  visible: boolean;
  closeOnBackdrop?: boolean;
  /**
   * Carries no value; the choice is the index the owner holds by then. It is not called while the
   * sheet slides out, since the sheet's contents are still mounted then.
   */
  onSelect: () => void;
  onCancel: () => void;
}

/**
 * Both the least height of a row and the step used to work out the scroll offset, so the two must
 * stay equal.
 */
const ROW = 48;

/** One choice out of a list, which counts only once it is confirmed. */
export function ChoiceSheet({ visible, closeOnBackdrop, onSelect, onCancel, ...list }: Props) {
  return (
    <BottomSheet visible={visible} title={list.label} closeOnBackdrop={closeOnBackdrop} onClose={onCancel}>
      <Hairline />
      {device.os === 'ios' ? <Wheel {...list} /> : <RadioList {...list} />}
      <SheetActions onSelect={() => visible && onSelect()} onCancel={onCancel} />
    </BottomSheet>
  );
}

function RadioList({ label, choices, index, onIndexChange }: ChoiceListProps) {
  const scroll = useRef<ScrollView>(null);
  // Leaves two rows in view above the chosen one: index 5 scrolls to 3 * 48 = 144, while indexes 0
  // to 2 stay at the top. It runs when the content's size changes, once there are rows to scroll
  // to, so a tap that leaves the size alone does not move the list.
  const showChosen = () => scroll.current?.scrollTo({ y: Math.max(0, index - 2) * ROW, animated: false });
  return (
    <ScrollView ref={scroll} onContentSizeChange={showChosen}>
      <View role="radiogroup" aria-label={label}>
        {choices.map(({ value, title }, row) => (
          <Touchable
            key={value}
            role="radio"
            label={title}
            aria-checked={row === index}
            onPress={() => onIndexChange(row)}
            style={styles.row}
          >
            <Circle active={row === index} activeCircleStyle={styles.dot} />
            <Text variant="large_body" style={styles.title}>
              {title}
            </Text>
          </Touchable>
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: ROW, flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 20 },
  dot: { backgroundColor: brand.colors.primary },
  title: { flex: 1 },
});
