import { useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { BREKKO } from '@/config/brands';
import { isWL } from '@/config/isWL';
import { CastControlProvider } from '@/features/shell/components/CastControlProvider';
import { ErrorCatcher } from '@/features/shell/components/ErrorCatcher';
import { UpdateProgress } from '@/features/shell/components/UpdateProgress';
import { firstMetrics } from '@/platform/frame';
import { hideSplash } from '@/platform/splash';
import { resetState } from '@/store/home/user/actions';
import { useAppSelector } from '@/store/hooks';
import { ThemeManager } from '@/ui/theme';
import { NavigationRoot } from './navigators/NavigationRoot';
import { Rehydrate } from './services/Rehydrate';
import { RootPart } from './services/RootPart';
import { useLocalization } from './services/useLocalization';
import { useRootEvents } from './services/useRootEvents';
import type { Started } from './startUp';

/**
 * The providers. Apollo, Query and the gesture root are not among them: they would double what a start loads,
 * so the screens that need them bring their own.
 */
export function Root({ store, opening: firstOpening }: Started) {
  const [opening, setOpening] = useState(firstOpening);
  useLocalization();
  useRootEvents(store);

  const onError = () => {
    // What was saved may be what made the screen throw. The sign-in stays.
    store.dispatch(resetState());
    setOpening(undefined);
    hideSplash();
  };

  return (
    <ThemeManager>
      <Rehydrate>
        <SafeAreaProvider initialMetrics={firstMetrics()}>
          <Provider store={store}>
            <ErrorCatcher onError={onError}>
              <CastControlProvider>
                <NavigationRoot opening={opening} />
                <RootPart name="PopupProvider" />
                {isWL(BREKKO) ? <RootPart name="BrekkoIdConnectScene" /> : null}
              </CastControlProvider>
            </ErrorCatcher>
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
