/*
 * Gets a screen's code through `useEntry`, draws nothing while waiting, and puts the component in
 * an error boundary whose fallback can draw it again.
 */
import { useRef } from 'react';
import { FailedScreen } from '@/features/shell/components/FailedScreen';
import { useAppDispatch } from '@/store/hooks';
import { reloadState } from '@/store/user/actions';
import { ErrorBoundary, type Failure } from '@/ui/ErrorBoundary';
import { useEntry } from '@/ui/useEntry';
import { type ScreenName, screenEntry } from '../registry/registry';

/** Draws a screen of the registry once its code has arrived. One that throws takes down only itself. */
export function RegisteredScreen({ screen, ...props }: { screen: ScreenName; route: object; navigation: object }) {
  const dispatch = useAppDispatch();
  const retries = useRef(0);
  const { Component, failed, retry } = useEntry(screenEntry(screen));
  if (failed) return <FailedScreen cause="loading" onRetry={retry} />;
  if (!Component) return null;

  const drawAnew = (failure: Failure) => {
    retries.current += 1;
    // The first retry only redraws. From the second on, the stored state is reloaded first, so
    // that the new drawing doesn't read the data that broke the last one.
    if (retries.current > 1) dispatch(reloadState());
    failure.retry();
  };
  return (
    <ErrorBoundary fallback={(failure) => <FailedScreen cause="drawing" onRetry={() => drawAnew(failure)} />}>
      <Component {...props} />
    </ErrorBoundary>
  );
}
