/*
 * Shows a short message, has it spoken and hides it after `duration`. `display` is the owner's
 * wish, while `expired` remembers the message whose time ran out; the toast shows while `display`
 * is set and the current message is not the expired one. The end of the timer sets `expired` and
 * then calls `onHidden`, so the toast fades even if the owner leaves `display` set.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { joinTexts } from '@/lib/text';
import { useSpoken } from '@/platform/useSpoken';
import { useToggleProgress } from '../motion/useToggleProgress';
import { Text } from '../text/Text';

interface Props {
  title: string;
  text?: string;
  display: boolean;
  /** Called as it starts to fade. The owner clears `display` here. */
  onHidden?: () => void;
  duration?: number;
}

/** A short confirmation that fades in near the bottom of its parent, and out again by itself. */
export function Toast({ title, text, display, onHidden, duration = 3000 }: Props) {
  // Title and text together tell one message from another, so a render with the same words does
  // not start the time again.
  const message = joinTexts([title, text]);
  const [expired, setExpired] = useState<string>();
  // Forgets the expired message once `display` is cleared, so that the same words can show again
  // later.
  if (expired !== undefined && !display) setExpired(undefined);
  const shown = display && expired !== message;
  const opacity = useToggleProgress(shown, 450);
  const spoken = useSpoken(shown ? message : undefined);

  // An effect event sees the latest `onHidden`, so an owner that passes a new function at each
  // render does not restart the timer.
  const hide = useEffectEvent(() => {
    setExpired(message);
    onHidden?.();
  });
  // Each message has the whole time.
  useEffect(() => {
    if (!display) return;
    const wait = setTimeout(() => hide(), duration);
    return () => clearTimeout(wait);
  }, [display, duration, message]);

  return (
    <Animated.View {...spoken} role="alert" aria-hidden={!shown} style={[styles.box, { opacity }]}>
      <Text variant="h3" color="#FFF" align="center">
        {title}
      </Text>
      {text ? (
        <Text color="#FFF" align="center">
          {text}
        </Text>
      ) : null}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    right: 20,
    bottom: 100,
    left: 20,
    minHeight: 80,
    gap: 12,
    padding: 16,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#FFF',
    borderRadius: 12,
    backgroundColor: '#333',
    pointerEvents: 'none',
  },
});
