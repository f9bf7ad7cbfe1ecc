import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { TabStart } from '@/navigation/route';
import { useAppSelector } from '@/store/hooks';
import { UnchangedStatusBar } from '@/ui/bars/FocusAwareStatusBar';
import { Stacks } from '../stacks/router';
import { type Presentation, type Row, type StackName, uniqueRows } from '../stacks/stack';
import { RegisteredScreen } from './RegisteredScreen';

const Stack = createNativeStackNavigator();

/** Screens draw their own. A header that is only hidden would still be loaded and put together. */
export const noHeader = { headerShown: false, header: () => null };

const presentations: Record<Presentation, NativeStackNavigationOptions> = {
  // Left unnamed, a card that opens over a modal becomes one too. Named, iOS would push it out of sight beneath.
  card: {},
  modal: { presentation: 'modal' },
  // Lightboxes and popups fade themselves in.
  overlay: { presentation: 'transparentModal', animation: 'none', contentStyle: { backgroundColor: 'transparent' } },
  fade: {
    animation: 'fade',
    animationDuration: 400,
    gestureEnabled: true,
    fullScreenGestureEnabled: true,
    animationMatchesGesture: true,
  },
};

/** A stack's first screen and the stacks inside it exist once: navigating to one that is open goes back to it. */
const returningTo =
  (rows: Row[]) =>
  <Action extends NavigationAction>(
    original: Router<StackNavigationState<ParamListBase>, Action>,
  ): Partial<typeof original> => ({
    getStateForAction(state, action, options) {
      const name = action.type === 'NAVIGATE' && action.payload && 'name' in action.payload && action.payload.name;
      const once = name === state.routeNames[0] || rows.some((row) => row.name === name && 'stack' in row);
      return original.getStateForAction(
        state,
        once ? { ...action, payload: { ...action.payload, pop: true } } : action,
        options,
      );
    },
  });

/**
 * An iPhone shows a modal as a sheet, which begins below the status bar, and a named card that opens over one too. So they
 * measure their own safe area. Android's fill the window, and would be measured anew all the while they slide in.
 */
const SafeArea = ({ of: { presentation }, children }: { of: Row; children: ReactNode }) =>
  Platform.OS === 'ios' && presentation && presentation !== 'overlay' ? (
    <SafeAreaProvider>{children}</SafeAreaProvider>
  ) : (
    children
  );

interface Props {
  rows: Row[];
  firstParams?: object;
  /** When this changes, every open screen is closed. */
  resetKey?: string;
  /** Of all its screens. */
  options?: NativeStackNavigationOptions;
}

/** Draws a table of routes. Every stack of the app is one of these. */
export function StackNavigator({ rows, firstParams, resetKey, options }: Props) {
  return (
    <Stack.Navigator screenOptions={{ ...noHeader, ...options }} UNSTABLE_router={returningTo(rows)}>
      {rows.map((row, index) => (
        <Stack.Screen
          key={row.name}
          name={row.name}
          navigationKey={resetKey}
          options={presentations[row.presentation ?? 'card']}
          initialParams={(index === 0 && firstParams) || row.params}
        >
          {({ route, navigation }) => (
            <SafeArea of={row}>
              {row.presentation === 'overlay' ? <UnchangedStatusBar /> : null}
              {'stack' in row ? (
                <NamedStack name={row.stack} route={route} />
              ) : 'component' in row ? (
                <row.component />
              ) : (
                <RegisteredScreen screen={row.screen} route={route} navigation={navigation} />
              )}
            </SafeArea>
          )}
        </Stack.Screen>
      ))}
    </Stack.Navigator>
  );
}

const loginRequired = uniqueRows(['login_required']);

/** One of the edition's stacks, behind its sign-in gate. */
export function NamedStack({ name, route }: { name: StackName; route?: { params?: TabStart } }) {
  const isLoggedIn = useAppSelector((state) => state.auth.isLoggedIn);
  const table = Stacks[name];
  if (!table || (!isLoggedIn && table.signedOut === 'nothing')) return null;
  const rows = isLoggedIn || table.signedOut === 'screens' ? table.rows : loginRequired;
  return <StackNavigator rows={rows} firstParams={route?.params?.showBack ? { showBack: true } : undefined} />;
}
