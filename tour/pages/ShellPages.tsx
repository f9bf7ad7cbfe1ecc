/*
 * Shows states of the app's shell without having to bring them about: a screen that failed to load
 * or to draw, the error view, an update at 42 percent and the cast button. Retry, reload and
 * sign-out just leave the page here. The last page differs, as it really throws.
 */
import { useState } from 'react';
import { brand } from '@/config/style';
import { ErrorView } from '@/features/shell/components/ErrorView';
import { FailedScreen } from '@/features/shell/components/FailedScreen';
import { UpdateProgress } from '@/features/shell/components/UpdateProgress';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { CastButton } from '@/platform/casting';
import { TopBar } from '@/ui/bars/TopBar';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { Screen } from '@/ui/layout/Screen';

export const LoadFailedPage = () => <FailedScreen cause="loading" onRetry={ReactNavigationActions.pop} />;

export const ScreenThrewPage = () => <FailedScreen cause="drawing" onRetry={ReactNavigationActions.pop} />;

/**
 * The line break and the indent give the details the form of a short stack trace.
 */
export const ErrorPage = () => (
  <ErrorView
    details={'An example\n    in ErrorPage'}
    onReload={ReactNavigationActions.pop}
    onSignOut={ReactNavigationActions.pop}
  />
);

export const UpdatingPage = () => <UpdateProgress percent={42} />;

export function CastingPage() {
  return (
    <Screen>
      <TopBar title={strings('workout.casting')} />
      <CastButton
        label={strings('shell.cast')}
        color={brand.colors.primary}
        size={48}
        style={{ alignSelf: 'center', margin: 40 }}
      />
    </Screen>
  );
}

/** No screen of the registry, so nothing catches it before the root does. */
export function ThrowingPage() {
  const [broken, setBroken] = useState(false);
  // The press only sets the state, since React's error boundaries catch what is thrown while
  // rendering and not what a press handler throws.
  if (broken) throw new Error('Thrown on purpose');
  return (
    <Screen style={{ justifyContent: 'center', alignItems: 'center' }}>
      <GradientButton text="Break the app" onPress={() => setBroken(true)} />
    </Screen>
  );
}
