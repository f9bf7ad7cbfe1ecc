import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useEffect } from 'react';
import { Platform } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomTabs } from '@/features/shell/components/BottomTabs';
import type { TabKey } from '@/resources/__base/config';
import { shouldSetCurrentDate } from '@/store/calendar/calendar';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setBottomTab } from '@/store/user/actions';
import { barTabs, selectFirstTab, selectIsGamified } from '../stacks/router';
import { NamedStack, noHeader } from './StackNavigator';

const Tab = createBottomTabNavigator();

const showsDays = (tab: TabKey) => tab.includes('training') || tab === 'fendrabookings';

export function TabBar() {
  const dispatch = useAppDispatch();
  const firstTab = useAppSelector(selectFirstTab);
  const bottomTab = useAppSelector((state) => state.home.bottomTab);
  const tabs = barTabs(useAppSelector(selectIsGamified));
  const insets = useSafeAreaInsets();

  // The stored tab is a signal: it picks the first tab once, and screens see it change at every press.
  useEffect(() => {
    if (bottomTab) dispatch(setBottomTab(''));
  }, [bottomTab, dispatch]);

  const onPress = (tab: TabKey) => {
    dispatch(setBottomTab(tab));
    if (showsDays(tab)) dispatch(shouldSetCurrentDate());
  };

  return (
    <Tab.Navigator
      initialRouteName={firstTab}
      // iPhones destroy the views of what is only hidden, and a browser keeps its controls within reach of the keyboard.
      detachInactiveScreens={Platform.OS !== 'android'}
      screenOptions={noHeader}
      tabBar={(props) => <BottomTabs {...props} tabs={tabs} />}
    >
      {tabs.map(({ key, lazy = true }) => (
        <Tab.Screen key={key} name={key} options={{ lazy }} listeners={{ tabPress: () => onPress(key) }}>
          {() => (
            // The tab bar makes room for the system's own, so that the pages above it need none.
            <SafeAreaInsetsContext value={{ ...insets, bottom: 0 }}>
              <NamedStack name={key} />
            </SafeAreaInsetsContext>
          )}
        </Tab.Screen>
      ))}
    </Tab.Navigator>
  );
}
