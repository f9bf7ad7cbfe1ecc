import { useEffect, useRef } from 'react';
import { AccessibilityInfo } from 'react-native';

/**
 * Says a text to a member who listens, when it appears and whenever it changes; with `isKnown` only from its first
 * change on. iOS has no live regions, and Android's say nothing of a text that comes together with its view, so phones
 * are told the text itself. What it returns goes on the view that shows it, for browsers.
 */
export function useSpoken(text: string | undefined, isKnown = false): object {
  const said = useRef(isKnown ? text : undefined);
  useEffect(() => {
    if (text === said.current) return;
    said.current = text;
    // In the queue, or what VoiceOver is saying of the pressed button would drown it.
    if (text) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  }, [text]);
  return {};
}
