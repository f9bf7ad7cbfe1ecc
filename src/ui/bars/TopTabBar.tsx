/*
 * Draws a scrolling row of tabs with a line under the current one. Each tab reports its width on
 * layout; the widths are summed into places, which decide both how far the row scrolls and where
 * the line lies. Until every tab has reported, the focused tab draws a plain line of its own.
 * After that a single line follows the pager's animated position.
 */
import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { useEffect, useRef, useState } from 'react';
import { Animated, Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { Text } from '../text/Text';

/** Before it is stretched to its tab. */
const LINE_WIDTH = 100;

interface Place {
  x: number;
  width: number;
}

/** From their widths: a browser doesn't report a tab again that another has pushed aside. */
function placesOf(widths: readonly number[]): Place[] {
  // Widths of 80, 120 and 90 give an `x` of 0, 80 and 200.
  let end = 0;
  return widths.map((width) => {
    end += width;
    return { x: end - width, width };
  });
}

/** The bar of `TabNavigator`. The framework's own is a virtualised list, which is much to draw for a few words. */
export function TopTabBar({ state, descriptors, navigation, position, layout }: MaterialTopTabBarProps) {
  const row = useRef<ScrollView>(null);
  // Kept by route key, so a width stays with its tab when the order changes; those of routes that
  // are gone are not read.
  const [widthOf, setWidthOf] = useState<Record<string, number>>({});
  const places = placesOf(state.routes.flatMap(({ key }) => widthOf[key] ?? []));
  const isMeasured = places.length === state.routes.length;
  const tabs = state.routes.map((route) => ({ route, options: descriptors[route.key]?.options ?? {} }));
  const { tabBarStyle, tabBarIndicatorStyle } = tabs[state.index]?.options ?? {};

  const current = places[state.index];
  // Centres the current tab. One at 300 that is 100 wide, in a bar of 360, gives 300 + (100 - 360)
  // / 2 = 170. Tabs near the start would come out negative and are held at 0.
  const offset = current ? Math.max(0, current.x + (current.width - layout.width) / 2) : 0;
  // Runs only when the offset changes, so other renders don't undo the user's own scrolling.
  useEffect(() => {
    row.current?.scrollTo({ x: offset });
  }, [offset]);

  // The event goes out before navigating, so that a listener can prevent the change of tab. The
  // keyboard is dismissed either way.
  const press = ({ key, name, params }: (typeof state.routes)[number]) => {
    Keyboard.dismiss();
    const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    if (!event.defaultPrevented) navigation.navigate(name, params);
  };

  return (
    <View style={tabBarStyle}>
      <ScrollView
        ref={row}
        horizontal
        bounces={false}
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
      >
        <View role="tablist" style={styles.row}>
          {tabs.map(({ route, options }, index) => {
            const focused = index === state.index;
            // `tabBarLabel` may also be a function, which is not called here; the title or the
            // route's name is used then.
            const label = typeof options.tabBarLabel === 'string' ? options.tabBarLabel : (options.title ?? route.name);
            return (
              <Touchable
                key={route.key}
                role="tab"
                label={options.tabBarAccessibilityLabel ?? label}
                aria-selected={focused}
                onPress={() => press(route)}
                onLayout={({ nativeEvent: { layout: place } }) =>
                  setWidthOf((all) => ({ ...all, [route.key]: place.width }))
                }
                style={[styles.tab, options.tabBarIcon && styles.withIcon, options.tabBarItemStyle]}
              >
                {options.tabBarIcon?.({ focused, color: '' })}
                <Text
                  color={focused ? options.tabBarActiveTintColor : options.tabBarInactiveTintColor}
                  style={options.tabBarLabelStyle}
                >
                  {label}
                </Text>
                {options.tabBarBadge ? <View style={styles.badge}>{options.tabBarBadge()}</View> : null}
                {focused && !isMeasured ? <View style={[styles.firstLine, tabBarIndicatorStyle]} /> : null}
              </Touchable>
            );
          })}
        </View>
        {isMeasured ? <Animated.View style={[styles.line, tabBarIndicatorStyle, under(places, position)]} /> : null}
      </ScrollView>
    </View>
  );
}

/** The line follows the pages as they slide. It is moved and stretched, since only transforms can run natively. */
function under(places: Place[], position: MaterialTopTabBarProps['position']) {
  // An interpolation needs two points, also when there is one tab.
  const points = [...places, ...places.slice(-1)];
  const follow = (read: (place: Place) => number) =>
    position.interpolate({ inputRange: [...points.keys()], outputRange: points.map(read), extrapolate: 'clamp' });
  // Scaling works from the centre, so the line is first moved until its centre meets the tab's.
  // For a tab at 80 that is 120 wide, it moves to 80 + (120 - 100) / 2 = 90, and a scale of 1.2
  // makes it span 80 to 200.
  return {
    transform: [
      { translateX: follow(({ x, width }) => x + (width - LINE_WIDTH) / 2) },
      { scaleX: follow(({ width }) => width / LINE_WIDTH) },
    ],
  };
}

/**
 * Badge and lines are positioned absolutely, so they add nothing to the widths that the places are
 * summed from.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  tab: { minHeight: 48, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16 },
  withIcon: { flexDirection: 'row', gap: 8 },
  badge: { position: 'absolute', top: 0, right: 0 },
  firstLine: { position: 'absolute', right: 0, bottom: 0, left: 0 },
  line: { position: 'absolute', left: 0, bottom: 0, width: LINE_WIDTH },
});
