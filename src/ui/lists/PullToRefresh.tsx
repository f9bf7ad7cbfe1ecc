import { useState } from 'react';
import { Platform } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import { RefreshControl, type RefreshControlProps } from '@/platform/RefreshControl';
import { useIsInView } from './useReturn';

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
  const isBusy = refreshing || refresh.busy;
  const isInView = useIsInView();
  const [wasLeft, setWasLeft] = useState(false);
  if (wasLeft !== (isBusy && (wasLeft || !isInView))) setWasLeft(!wasLeft);
  return (
    <RefreshControl
      {...rest}
      label={strings('kit.refresh')}
      color={brand.colors.primary}
      // An iPhone's spinner that turns while its page is taken out of sight comes back frozen, above a gap.
      refreshing={isBusy && !(wasLeft && Platform.OS === 'ios')}
      onRefresh={refresh.run}
    />
  );
}
