import type { ReactNode } from 'react';
import { RefreshControl as NativeControl, Platform, type StyleProp, type ViewStyle } from 'react-native';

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

const above = { zIndex: 1 };

export function RefreshControl({ color, label: _label, style, ...rest }: RefreshControlProps) {
  // On iOS it lies within what scrolls, also where a header does.
  return <NativeControl {...rest} tintColor={color} colors={[color]} style={Platform.OS === 'ios' ? above : style} />;
}
