import type { ReactElement } from 'react';
import { Dimensions, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { strings } from '@/i18n/strings';
import { EmptyState, type EmptyStateProps } from './EmptyState';
import { FailedState, LoadingState, STATUS_LINE_HEIGHT } from './LoadStates';
import { PageEnd } from './PageEnd';
import { PullToRefresh, type Refreshable } from './PullToRefresh';
import { cellWithRoom } from './spacedCells';

export interface ListStates extends Refreshable {
  /** A load is under way: a spinner in place of the rows, or below them when there are some. */
  loading?: boolean;
  /** Of the first row: its spinner turns where the row will be, and the list opens with no more rows than fit the screen. */
  rowHeight?: number;
  /** The last load failed. Rows that are held stay. */
  failed?: boolean;
  /** It failed because the service no longer has it. */
  gone?: boolean;
  /** It was a refresh that failed: above the rows, where the member has just pulled. */
  refreshFailed?: boolean;
  /** By default `onEndReached` when there are rows, else `onRefresh`. */
  onRetry?: () => void;
  /** Asks for the next page, but never while the list is loading or has failed. Leave it out after the last page. */
  onEndReached?: () => void;
  /** What to say when there are no rows, or a view of the screen's own, or null for nothing. */
  empty?: EmptyStateProps | ReactElement | null;
  ListHeaderComponent?: ReactElement | null;
  /** Below the rows and the paging spinner. */
  footer?: ReactElement | null;
  contentContainerStyle?: StyleProp<ViewStyle>;
  horizontal?: boolean | null;
}

/** The properties of React Native's lists that `listBehaviour` takes over. */
export type Managed = keyof ListStates | 'refreshControl' | 'ListEmptyComponent' | 'ListFooterComponent';

function emptyView(empty: ListStates['empty'] = { title: strings('kit.empty') }) {
  return empty === null || 'props' in empty ? empty : <EmptyState {...empty} />;
}

/** Turns a list's states into the properties of a virtualised list; all others pass through. */
export function listBehaviour<Props extends ListStates>(props: Props, hasRows: boolean, adjustsToKeyboard: boolean) {
  const {
    loading,
    rowHeight,
    failed,
    gone,
    refreshFailed,
    ListHeaderComponent: header,
    onRetry,
    onEndReached,
    empty,
    footer,
    onRefresh,
    refreshing,
    progressViewOffset,
    contentContainerStyle,
    ...rest
  } = props;
  const { gap, ...container } = StyleSheet.flatten(contentContainerStyle) ?? {};
  const retry = onRetry ?? (hasRows ? onEndReached : undefined) ?? onRefresh;

  const nextPage = loading || failed ? undefined : onEndReached;

  let status: ReactElement | null = null;
  // The pages so far may have held nothing to show.
  if (loading || (nextPage && !hasRows)) status = <LoadingState compact={hasRows} height={rowHeight} />;
  else if (failed) status = <FailedState compact={hasRows} gone={gone} onRetry={retry} />;
  const isOnTop = hasRows && failed && !loading && refreshFailed;

  return {
    initialNumToRender: rowHeight ? Math.ceil(Dimensions.get('window').height / rowHeight) : 10,
    // A few screens' worth of rows are mounted, however long the list is.
    windowSize: 5,
    onEndReachedThreshold: 1,
    keyboardShouldPersistTaps: 'handled' as const,
    // The last rows, and what is said in place of any, would lie behind the keyboard of a search.
    keyboardDismissMode: Platform.OS === 'web' ? undefined : ('on-drag' as const),
    automaticallyAdjustKeyboardInsets: adjustsToKeyboard && !props.horizontal,
    ...(typeof gap === 'number' && {
      CellRendererComponent: cellWithRoom(gap, !!props.horizontal),
      ListHeaderComponentStyle: header && { marginBottom: gap },
    }),
    ...rest,
    contentContainerStyle: [styles.content, container],
    refreshControl: onRefresh && <PullToRefresh {...{ onRefresh, refreshing, progressViewOffset }} />,
    ListHeaderComponent: isOnTop ? (
      <>
        {header}
        {status}
      </>
    ) : (
      header
    ),
    onEndReached: nextPage && (() => nextPage()),
    ListEmptyComponent: status ?? emptyView(empty),
    ListFooterComponent: (
      <>
        {hasRows ? <View style={onEndReached && styles.paging}>{isOnTop ? null : status}</View> : null}
        {nextPage ? <PageEnd onSeen={nextPage} /> : null}
        {footer}
      </>
    ),
  };
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  // Keeps its height without the spinner: every change of the list's length would ask for another page.
  paging: { minHeight: STATUS_LINE_HEIGHT },
});
