import { useIsFocused } from '@react-navigation/native';
import { type ComponentProps, useState } from 'react';
import { currentBarStyle, StatusBar } from '@/platform/StatusBar';

/** Sets the status bar only while its screen is the one in front. */
export function FocusAwareStatusBar(props: ComponentProps<typeof StatusBar>) {
  return useIsFocused() ? <StatusBar {...props} /> : null;
}

/** For a popup: the page beneath it is no longer in front, but still the one that lies behind the bar. */
export function UnchangedStatusBar() {
  const [barStyle] = useState(currentBarStyle);
  return <FocusAwareStatusBar barStyle={barStyle} />;
}
