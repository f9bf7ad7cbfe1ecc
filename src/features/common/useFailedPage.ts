import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { strings } from '@/i18n/strings';
import type { TextKey } from '@/i18n/types';
import { showMessage } from '@/store/dialogs';

/**
 * For a page that is nothing without what it loads with `useLoad`: tells that this has failed, and closes the page unless
 * it has come after all. A member who has moved on hears of it if it fails again at their return.
 */
export function useFailedPage(failed: boolean, title: TextKey, message: TextKey): void {
  const navigation = useNavigation();
  const isTold = useRef(false);
  const leave = useEffectEvent(() => {
    isTold.current = false;
    if (failed && navigation.isFocused()) navigation.goBack();
  });
  const tell = useEffectEvent(() => {
    if (isTold.current || !navigation.isFocused()) return;
    isTold.current = true;
    showMessage(strings(title), strings(message), () => leave());
  });
  useEffect(() => void (failed && tell()), [failed]);
}
