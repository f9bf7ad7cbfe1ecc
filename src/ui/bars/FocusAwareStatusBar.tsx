import { useIsFocused } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { StatusBar } from '@/platform/StatusBar';

/** Sets the status bar only while its screen is the one in front. */
export function FocusAwareStatusBar(props: ComponentProps<typeof StatusBar>) {
  return useIsFocused() ? <StatusBar {...props} /> : null;
}
