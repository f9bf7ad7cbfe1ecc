import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { useRoomAtFoot } from '../layout/useRoomAtFoot';
import { PullToRefresh, type Refreshable } from './PullToRefresh';

type Props = Omit<ScrollViewProps, 'refreshControl'> & Refreshable & { ref?: Ref<ScrollView> };

/** A page of fixed contents that can be pulled to refresh. What can grow long belongs in a `List`, or here in `LongRows`. */
export function RefreshableScrollView({ onRefresh, refreshing, progressViewOffset, ...rest }: Props) {
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      {...rest}
      contentContainerStyle={useRoomAtFoot(rest.contentContainerStyle)}
      refreshControl={onRefresh && <PullToRefresh {...{ onRefresh, refreshing, progressViewOffset }} />}
    />
  );
}
