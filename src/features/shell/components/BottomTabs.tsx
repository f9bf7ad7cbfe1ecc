import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { device } from '@/platform/device';
import type { TabEntry } from '@/resources/__base/config';
import { useAppSelector } from '@/store/hooks';
import { Touchable } from '@/ui/buttons/Touchable';
import { useKeyboardShown } from '@/ui/layout/useKeyboardShown';
import { lookOfTab } from '../tabLooks';
import { TabIcon, titleSize } from './TabIcon';

export function BottomTabs({ tabs, state, navigation, insets }: BottomTabBarProps & { tabs: TabEntry[] }) {
  const hasUnread = useAppSelector((state) => state.home.unreadNotificationsCount > 0);
  const { width } = useWindowDimensions();
  const keyboardShown = useKeyboardShown();
  // Android would lift the bar on top of the keyboard; on iOS the keyboard covers it.
  if (keyboardShown && device.os === 'android') return null;

  const items = tabs.map((tab) => ({ name: tab.key, ...lookOfTab(tab) }));
  const size = titleSize(
    items.map(({ title }) => title),
    width / tabs.length,
  );

  const press = (name: string) => {
    const target = state.routes.find((route) => route.name === name)?.key;
    // The tab's stack hears this too: a press on the tab in view takes it back to its first screen.
    navigation.emit({ type: 'tabPress', target, canPreventDefault: true });
    // biome-ignore lint/plugin: the bar moves its own navigator.
    if (target !== state.routes[state.index]?.key) navigation.navigate(name);
  };

  return (
    <View role="tablist" style={[styles.bar, { paddingBottom: insets.bottom }]}>
      {items.map(({ name, title, icon, dot }) => {
        const focused = state.routes[state.index]?.name === name;
        const unread = !!dot && hasUnread;
        return (
          <Touchable
            key={name}
            role="tab"
            aria-selected={focused}
            label={unread ? strings('shell.unread', { title }) : title}
            onPress={() => press(name)}
            style={styles.tab}
          >
            {icon ? <TabIcon title={title} icon={icon} focused={focused} dot={unread} size={size} /> : null}
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: brand.colors.border,
    backgroundColor: brand.colors.container_background,
  },
  // As wide as its title, and the same share of what is left over.
  tab: { flexGrow: 1, flexShrink: 1, height: 60, alignItems: 'center', justifyContent: 'center', gap: 3 },
});
