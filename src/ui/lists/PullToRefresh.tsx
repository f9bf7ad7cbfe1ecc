import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import { RefreshControl, type RefreshControlProps } from '@/platform/RefreshControl';

export interface Refreshable {
  /** Return the load's promise, and the spinner stays until it has settled. */
  onRefresh?: () => unknown;
  /** Only for an `onRefresh` that returns no promise. */
  refreshing?: boolean;
  /** How far below the top the spinner shows, for contents under a header. */
  progressViewOffset?: number;
}

/** For the `refreshControl` of any scroll view. `List` and `RefreshableScrollView` have one built in. */
export function PullToRefresh({
  onRefresh,
  refreshing = false,
  ...rest
}: Refreshable & Pick<RefreshControlProps, 'children' | 'style'>) {
  const refresh = useSubmit(() => onRefresh?.());
  return (
    <RefreshControl
      {...rest}
      label={strings('kit.refresh')}
      color={brand.colors.primary}
      refreshing={refreshing || refresh.busy}
      onRefresh={refresh.run}
    />
  );
}
