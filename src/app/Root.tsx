import { useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { BREKKO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { PopupProvider } from '@/features/gamification/components/PopupProvider';
import { CastControlProvider } from '@/features/shell/components/CastControlProvider';
import { ErrorView } from '@/features/shell/components/ErrorView';
import { UpdateProgress } from '@/features/shell/components/UpdateProgress';
import { navigationRef } from '@/navigation/AppNavigation';
import { firstMetrics } from '@/platform/frame';
import { hideSplash } from '@/platform/splash';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { logoutKeepingWork } from '@/store/signIn/actions';
import { resetState } from '@/store/user/actions';
import { ErrorBoundary, type Failure } from '@/ui/ErrorBoundary';
import { lazyPart } from '@/ui/lazyPart';
import { ThemeManager } from '@/ui/theme';
import { NavigationRoot } from './navigators/NavigationRoot';
import { Rehydrate } from './services/Rehydrate';
import { useLocalization } from './services/useLocalization';
import { useRootEvents } from './services/useRootEvents';
import type { Started } from './startUp';

const BrekkoIdConnectScene = lazyPart(() =>
  import('@/features/signIn/screens/BrekkoIdConnectScene').then((m) => m.BrekkoIdConnectScene),
);

/**
 * The providers. Apollo, Query and the gesture root are not among them: they would double what a start loads,
 * so the screens that need them bring their own.
 */
export function Root({ store, opening: firstOpening }: Started) {
  const [opening, setOpening] = useState(firstOpening);
  const [drawing, setDrawing] = useState(0);
  useLocalization(() => {
    // Where the member was.
    setOpening({ ...opening, state: navigationRef.getRootState(), onOpened: undefined });
    setDrawing(drawing + 1);
  });
  useRootEvents(store);

  const onError = () => {
    // What was saved may be why the app cannot be drawn. The sign-in and an unsaved workout stay.
    store.dispatch(resetState());
    setOpening(undefined);
    hideSplash();
  };

  return (
    <ThemeManager>
      <Rehydrate>
        <SafeAreaProvider initialMetrics={firstMetrics()}>
          <Provider key={drawing} store={store}>
            <ErrorBoundary fallback={(failure) => <AppFailed {...failure} />} onError={onError}>
              <CastControlProvider>
                <NavigationRoot opening={opening} />
                <ErrorBoundary>
                  <PopupProvider />
                </ErrorBoundary>
                {isWL(BREKKO) ? <BrekkoIdConnectScene /> : null}
              </CastControlProvider>
            </ErrorBoundary>
            <UpdateCover />
          </Provider>
        </SafeAreaProvider>
      </Rehydrate>
    </ThemeManager>
  );
}

function UpdateCover() {
  const progress = useAppSelector((state) => state.codepush.progress);
  return progress === null ? null : <UpdateProgress percent={progress} />;
}

/** Each screen catches its own failures, so what fails here is the start or the navigation. */
function AppFailed({ error, origin, retry }: Failure) {
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector((state) => state.auth.isLoggedIn);
  const signOut = () => {
    void dispatch(logoutKeepingWork());
    retry();
  };
  return (
    <ErrorView details={`${error}${origin ?? ''}`} onReload={retry} onSignOut={isLoggedIn ? signOut : undefined} />
  );
}
