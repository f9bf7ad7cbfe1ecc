/*
 * Holds the navigation container and ties it to the rest of the app: theme, screen tracking, deep
 * links, the back button and the managers that run beside the screens. Much of it waits for the
 * container to report that it is ready, because links and waiting targets need a navigator to act
 * on. Being ready sets `ready`, which starts the listeners, and targets asked for earlier are
 * followed once the member is signed in as well.
 */
import { DefaultTheme, type NavigationAction, NavigationContainer } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { config } from '@/config/config';
import { hasChainBookings } from '@/config/hasChainBookings';
import { brand } from '@/config/style';
import { FendraBookingsProvider } from '@/features/booking/components/FendraBookingsProvider';
import { NotificationManager } from '@/features/inbox/parts';
import { HealthKitManager } from '@/features/me/parts';
import { afterPaint } from '@/lib/afterPaint';
import { AppNavigation, navigationRef } from '@/navigation/AppNavigation';
import { connectBackButton } from '@/platform/backButton';
import { onDeepLink } from '@/platform/deepLinks';
import { device } from '@/platform/device';
import { trackNavigation } from '@/platform/reports';
import { hideSplash } from '@/platform/splash';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectIsLoggedIn } from '@/store/signIn/selectors';
import type { Opening } from '../entrance';
import { BadgeManager } from '../services/BadgeManager';
import { followDeepLink } from '../services/followDeepLink';
import { useChainMembership } from '../services/useChainMembership';
import { useUnknownMember } from '../services/useUnknownMember';
import { selectSession } from '../stacks/router';
import { finishStart } from '../startUp';
import { backTarget } from './backTarget';
import { PelnoRouter } from './PelnoRouter';

const SPLASH_LINGERS_MS = 600;

const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, primary: brand.colors.primary, background: brand.colors.page_background },
};

/** Going back from the last screen is no mistake. */
const BACKWARDS = ['GO_BACK', 'POP', 'POP_TO_TOP'];

function onUnhandledAction(action: NavigationAction): void {
  // An action that no mounted navigator took is first offered to the covered ones, and is reported
  // if they do not take it either. A pop on the first screen ends here silently, while an unknown
  // `qn_faq` is logged.
  if (BACKWARDS.includes(action.type) || AppNavigation.offerToCoveredNavigators(action)) return;
  // Only the route's name: its parameters may hold the member's data.
  const name = action.payload && 'name' in action.payload ? action.payload.name : '';
  // biome-ignore lint/suspicious/noConsole: it means a dead control, and the browser tests fail on it.
  console.error(`No navigator handled ${action.type} ${name}`);
}

export function NavigationRoot({ opening }: { opening?: Opening }) {
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  // Not the same as `isLoggedIn`: a session can also be in onboarding, when notifications and
  // waiting targets still have to hold back.
  const isSignedIn = useAppSelector(selectSession) === 'signedIn';
  const [ready, setReady] = useState(false);
  const trackedKey = useRef<string>(undefined);

  const trackScreen = () => {
    const route = navigationRef.getCurrentRoute();
    // Compares keys, not names, so a second `friend` screen above the first is tracked, while new
    // parameters on the same screen are not.
    if (route && route.key !== trackedKey.current) trackNavigation(route.name);
    trackedKey.current = route?.key;
  };

  const onReady = () => {
    setReady(true);
    // The container reports changes of state but not its first state, so the first screen is
    // tracked from here.
    trackScreen();
    afterPaint(() => dispatch(finishStart()));
  };

  useUnknownMember();
  useChainMembership();

  useEffect(() => {
    if (!ready) return;
    const splash = setTimeout(hideSplash, SPLASH_LINGERS_MS);
    const stopFollowingLinks = onDeepLink((url) => dispatch(followDeepLink(url)));
    const disconnectBackButton = connectBackButton(backTarget);
    opening?.onOpened?.();
    return () => {
      // Also stops a splash timer that has not run out, so that it cannot fire for a container
      // that is gone.
      clearTimeout(splash);
      stopFollowingLinks();
      disconnectBackButton();
    };
  }, [ready, dispatch, opening]);

  useEffect(() => {
    // Runs when the later of the two conditions comes true, whether that is the container or the
    // sign-in.
    if (ready && isSignedIn) AppNavigation.followWaiting();
  }, [ready, isSignedIn]);

  const router = <PelnoRouter standIns={opening?.standIns} />;

  return (
    <NavigationContainer
      ref={navigationRef}
      theme={theme}
      initialState={opening?.state}
      documentTitle={{ formatter: () => config.appName }}
      onReady={onReady}
      onStateChange={trackScreen}
      onUnhandledAction={onUnhandledAction}
    >
      {isLoggedIn ? <BadgeManager /> : null}
      {isSignedIn ? <NotificationManager /> : null}
      {device.os === 'ios' ? <HealthKitManager /> : null}
      {hasChainBookings ? <FendraBookingsProvider>{router}</FendraBookingsProvider> : router}
    </NavigationContainer>
  );
}
