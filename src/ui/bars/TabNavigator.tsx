import {
  createMaterialTopTabNavigator,
  type MaterialTopTabNavigationOptions,
} from '@react-navigation/material-top-tabs';
import type { ComponentProps, ComponentType, ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, useWindowDimensions, type ViewStyle } from 'react-native';
import { brand } from '@/config/style';
import { wordCase } from '@/i18n/wordCase';
import { useReducedMotion } from '../motion/useReducedMotion';
import { useWithoutFontScale } from '../text/ScalingText';
import { TopTabBar } from './TopTabBar';

const Tabs = createMaterialTopTabNavigator();

const LONE_TAB_SHARE = 0.4;

export type TabScreen = {
  name: string;
  options?: MaterialTopTabNavigationOptions;
  initialParams?: object;
  getInitialParams?: () => object;
} & (
  | { /** Gets the tab's `route` and `navigation`. */ component: ComponentType<never> | ((props: never) => ReactNode) }
  | { children: () => ReactNode }
);

interface Props {
  screens: readonly (TabScreen | false | null | undefined)[];
  /** The first tab, when it names none. */
  initialRouteName?: string;
  /** Of the tab bar. */
  style?: StyleProp<ViewStyle>;
  indicatorColor?: string;
  tabBarLabelStyle?: StyleProp<TextStyle>;
  labelStyle?: StyleProp<TextStyle>;
  screenOptions?: MaterialTopTabNavigationOptions;
  screenListeners?: ComponentProps<typeof Tabs.Navigator>['screenListeners'];
}

/**
 * Top tabs in the app's look: a scrolling bar, and no swiping, which would fight the lists' own gestures. Import it only
 * in screens, so that the start does not load it.
 */
export function TabNavigator(props: Props) {
  const { initialRouteName, style = styles.bar, indicatorColor = brand.colors.primary } = props;
  const { width } = useWindowDimensions();
  const reducedMotion = useReducedMotion();
  const withoutFontScale = useWithoutFontScale();
  const present = props.screens.filter((screen) => !!screen);
  // A name that comes twice, as from a service's list, would take the screen down.
  const screens = present.filter(({ name }, index) => present.findIndex((one) => one.name === name) === index);
  const label = StyleSheet.flatten([
    styles.label,
    { textTransform: wordCase() },
    props.tabBarLabelStyle,
    props.labelStyle,
  ]);
  if (screens.length === 0) return null;

  return (
    <Tabs.Navigator
      initialRouteName={screens.find(({ name }) => name === initialRouteName)?.name}
      initialLayout={{ width }}
      // Else it takes the focus also from a screen above it, whenever it is measured anew. The bar hides the keyboard.
      keyboardDismissMode="none"
      screenListeners={props.screenListeners}
      tabBar={(bar) => <TopTabBar {...bar} />}
      screenOptions={{
        swipeEnabled: false,
        animationEnabled: !reducedMotion,
        sceneStyle: styles.scene,
        tabBarActiveTintColor: brand.colors.tabs.text,
        tabBarInactiveTintColor: brand.colors.tabs.inactiveText,
        tabBarLabelStyle: { ...label, fontSize: withoutFontScale(label.fontSize ?? 16) },
        tabBarStyle: [styles.underlined, style, { width }],
        tabBarItemStyle: screens.length > 1 ? undefined : { width: width * LONE_TAB_SHARE, alignItems: 'flex-start' },
        tabBarIndicatorStyle: { backgroundColor: indicatorColor, height: 3 },
        ...props.screenOptions,
      }}
    >
      {screens.map((screen) => (
        <Tabs.Screen
          key={screen.name}
          name={screen.name}
          options={screen.options}
          initialParams={screen.getInitialParams?.() ?? screen.initialParams}
          {...('component' in screen
            ? { component: screen.component as ComponentType }
            : { children: screen.children })}
        />
      ))}
    </Tabs.Navigator>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: brand.colors.tabs.background },
  underlined: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: '#0000001F' },
  scene: { backgroundColor: 'transparent' },
  label: { ...brand.fonts.tabTitle, letterSpacing: 0.3, textAlign: 'left' },
});
