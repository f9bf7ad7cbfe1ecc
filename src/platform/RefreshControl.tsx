import type { ReactNode } from 'react';
import { RefreshControl as NativeControl, type StyleProp, type ViewStyle } from 'react-native';

export interface RefreshControlProps {
  refreshing: boolean;
  onRefresh: () => void;
  color: string;
  /** Names the button that stands in for the gesture where there is a keyboard. */
  label: string;
  /** How far below the top the spinner shows. */
  progressViewOffset?: number;
  /** These two are handed in by the scroll view, which on Android and in browsers lies inside its control. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export function RefreshControl({ color, label: _label, ...rest }: RefreshControlProps) {
  return <NativeControl {...rest} tintColor={color} colors={[color]} />;
}
