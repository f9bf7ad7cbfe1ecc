import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ErrorBoundary } from './ErrorBoundary';
import { FailedState } from './lists/LoadStates';
import { useRetryOnReturn } from './lists/useRetryOnReturn';
import { useEntry } from './useEntry';

type Drawable = (props: never) => ReactNode;
type PropsOf<Part extends Drawable> = Parameters<Part> extends [infer Props extends object] ? Props : object;

interface Options {
  /** It fills a tab or a page, which must not stay empty when it can't be loaded. */
  isPage?: boolean;
  /** It is part of what a page has to say. One line then tells that it can't be loaded. */
  isText?: boolean;
  /** The place that it keeps until its code is there, so that nothing moves. */
  size?: { width: number; height: number };
}

/**
 * What one area shows in another's screen: a tab, a card, a badge. Its code is fetched when it is first drawn, so that
 * no start waits for it. One that can't be loaded leaves its place empty, and is tried again at the member's next look
 * and when the connection is back. One that throws leaves its place empty too.
 */
export function lazyPart<Part extends Drawable>(load: () => Promise<Part>, { isPage, isText, size }: Options = {}) {
  return function LazyPart(props: PropsOf<Part>) {
    const { Component, failed, retry } = useEntry(load);
    const isTold = isPage || isText;
    useRetryOnReturn(failed && !isTold ? retry : undefined);

    if (failed && isTold) return <FailedState compact={isText} onRetry={retry} />;
    if (!Component) return size && !failed ? <View style={size} /> : null;
    return (
      <ErrorBoundary fallback={isPage ? (failure) => <FailedState onRetry={failure.retry} /> : undefined}>
        <Component {...props} />
      </ErrorBoundary>
    );
  };
}
