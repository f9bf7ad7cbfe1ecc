import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Whether the member has VoiceOver or TalkBack on. A browser never tells. */
export function useScreenReader(): boolean {
  const [isOn, setIsOn] = useState(false);
  useEffect(() => {
    void AccessibilityInfo.isScreenReaderEnabled().then(setIsOn);
    const listener = AccessibilityInfo.addEventListener('screenReaderChanged', setIsOn);
    return () => listener.remove();
  }, []);
  return isOn;
}
