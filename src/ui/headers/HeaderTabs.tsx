/*
 * Draws a scrolling strip of tabs and brings the current one towards the middle. The owner holds
 * the selection: a press only calls `onSelect`, and the `current` that comes back moves the
 * underline and starts the scrolling.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { type LayoutRectangle, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { brand } from '@/config/style';
import { useReducedMotion } from '../motion/useReducedMotion';
import { ScalingText } from '../text/ScalingText';
import { HeaderTouchable } from './HeaderTouchable';

export const TABS_HEIGHT = 48;

interface Props {
  /**
   * Titles are the React keys, so they must differ from each other.
   */
  tabs: readonly { title: string }[];
  current: number;
  onSelect: (index: number) => void;
}

const ink = brand.colors.tabs;

/** Looks like `TabNavigator`, and is none: the owner draws what belongs to the current one, which stays in view. */
export function HeaderTabs({ tabs, current, onSelect }: Props) {
  const { width } = useWindowDimensions();
  const reducedMotion = useReducedMotion();
  const strip = useRef<ScrollView>(null);
  // Each tab's layout by index, in a ref because a measurement needs no new drawing.
  const places = useRef<LayoutRectangle[]>([]);
  // As an effect event it reads the latest width and motion setting, while a change of either
  // doesn't scroll the strip by itself.
  const centre = useEffectEvent((tab: number) => {
    const place = places.current[tab];
    // A tab not measured yet is skipped. In a window 390 wide, a tab at 300 that is 90 wide gives
    // 300 + (90 - 390) / 2 = 150, which puts its middle at 195. A tab at 0 would give -150, so the
    // offset stops at 0.
    if (place)
      strip.current?.scrollTo({ x: Math.max(0, place.x + (place.width - width) / 2), animated: !reducedMotion });
  });
  useEffect(() => centre(current), [current]);

  return (
    <ScrollView
      ref={strip}
      horizontal
      bounces={false}
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      style={styles.bar}
    >
      <View role="tablist" style={styles.row}>
        {tabs.map(({ title }, index) => (
          <HeaderTouchable
            key={title}
            role="tab"
            label={title}
            aria-selected={index === current}
            pressedOpacity={1}
            onPress={() => onSelect(index)}
            onLayout={({ nativeEvent }) => {
              places.current[index] = nativeEvent.layout;
            }}
            style={[styles.tab, index === current && styles.current]}
          >
            <ScalingText
              variant="tabTitle"
              color={index === current ? ink.text : ink.inactiveText}
              style={styles.label}
            >
              {title}
            </ScalingText>
          </HeaderTouchable>
        ))}
      </View>
    </ScrollView>
  );
}

/**
 * Every tab has the 3 point border, transparent unless current, so selecting one moves no title.
 * The equal `paddingTop` keeps titles centred.
 */
const styles = StyleSheet.create({
  bar: {
    height: TABS_HEIGHT,
    flexGrow: 0,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#0000001F',
    backgroundColor: ink.background,
  },
  row: { flexDirection: 'row' },
  tab: {
    justifyContent: 'center',
    paddingTop: 3,
    paddingHorizontal: 16,
    borderBottomWidth: 3,
    borderBottomColor: 'transparent',
  },
  current: { borderBottomColor: brand.colors.primary },
  label: { letterSpacing: 0.3 },
});
