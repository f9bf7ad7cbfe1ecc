/*
 * Scrolls rows of equal height past a fixed band and reports the row that is in the band through
 * `onIndexChange`. The parent owns `index`: scrolling, a press on a row and a screen reader's
 * adjustment report a new one, and the last two also move the list. Once scroll events stop, a
 * timer brings the list to rest on a row. `index` becomes a scroll position only when the content
 * gets its size, so a later change by the parent alone does not turn the wheel.
 */
import { useEffect, useRef } from 'react';
import { Platform, ScrollView, StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { clamp } from '@/lib/numbers';
import { adjustable } from '@/platform/adjustable';
import { Touchable } from '../buttons/Touchable';
import { ScalingText } from '../text/ScalingText';

const ROW = 40;
/**
 * Also the blank space before the first row and after the last, without which these could not
 * reach the band. The wheel is 2 * 2 + 1 = 5 rows high, which makes 200.
 */
const ROWS_AROUND = 2;
const SETTLE_MS = 150;

export interface ChoiceListProps {
  label: string;
  choices: readonly { value: string | number; title: string }[];
  index: number;
  onIndexChange: (index: number) => void;
}

/** Choices that are turned past a band, as iOS members expect. A row can also be pressed. */
export function Wheel({ label, choices, index, onIndexChange }: ChoiceListProps) {
  const scroll = useRef<ScrollView>(null);
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);
  const dragging = useRef(false);
  useEffect(() => () => clearTimeout(settling.current), []);
  const turnTo = (row: number, animated = false) => scroll.current?.scrollTo({ y: row * ROW, animated });

  const follow = (offset: number) => {
    // The nearest row: an offset of 95 is 2.375 rows, so row 2. A list pulled beyond its start,
    // say to -30, would give row -1 and is held at 0.
    const row = clamp(Math.round(offset / ROW), 0, choices.length - 1);
    // Called for each scroll event, also while the row stays the same, so the parent must bear
    // repeats.
    onIndexChange(row);
    // A mouse wheel does not snap by itself.
    clearTimeout(settling.current);
    // Each event starts the wait again, so this runs 150 ms after the last one, and leaves the
    // list alone while a finger still drags it.
    settling.current = setTimeout(() => !dragging.current && turnTo(row, true), SETTLE_MS);
  };

  const choose = (row: number) => {
    onIndexChange(row);
    // Jumps without animation, since `follow` would report the rows passed on the way as choices.
    turnTo(row);
  };
  // VoiceOver scrolls to each row that it passes, and so would turn the wheel on the way to the buttons.
  const access =
    Platform.OS === 'web'
      ? ({ role: 'radiogroup' } as const)
      : {
          ...adjustable((by) => choose(clamp(index + by, 0, choices.length - 1))),
          'aria-valuetext': choices[index]?.title,
        };

  return (
    <View {...access} aria-label={label} style={styles.wheel}>
      <View style={styles.band} />
      <ScrollView
        ref={scroll}
        snapToInterval={ROW}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.rows}
        onContentSizeChange={() => turnTo(index)}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.y)}
        onScrollBeginDrag={() => {
          dragging.current = true;
        }}
        onScrollEndDrag={() => {
          dragging.current = false;
        }}
      >
        {choices.map(({ value, title }, row) => (
          <Touchable
            key={value}
            role="radio"
            label={title}
            aria-checked={row === index}
            onPress={() => choose(row)}
            style={styles.row}
          >
            <ScalingText
              variant={row === index ? 'h5' : 'large_body'}
              color={row === index ? brand.colors.primary : brand.colors.light_text}
              numberOfLines={1}
            >
              {title}
            </ScalingText>
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  wheel: { height: ROW * (2 * ROWS_AROUND + 1), marginHorizontal: 16 },
  band: {
    position: 'absolute',
    top: ROW * ROWS_AROUND,
    width: '100%',
    height: ROW,
    borderRadius: 10,
    backgroundColor: brand.colors.tint,
  },
  rows: { paddingVertical: ROW * ROWS_AROUND },
  row: { height: ROW, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 12 },
});
