/*
 * Takes a scanned code to the door and back to the member. While answer is null the camera is
 * shown; a code goes through openDoor, and its reply replaces the camera with a DoorNotice. Trying
 * again clears the answer, which brings the camera back. A refused camera takes the same path,
 * with an answer made here.
 */
import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { useKeepAwake } from '@/platform/keepAwake';
import { findPosition } from '@/platform/position';
import { Scanner } from '@/platform/Scanner';
import { useSpoken } from '@/platform/useSpoken';
import { showMessage } from '@/store/dialogs';
import { type DoorAnswer, openDoor } from '@/store/gym/door';
import { useAppDispatch } from '@/store/hooks';
import { useInactiveTimeApp } from '@/ui/calendar/useInactiveTimeApp';
import { Text } from '@/ui/text/Text';
import { DoorNotice } from './DoorNotice';

/** Reads a door's code, asks the chain to open that door, and tells how it ended. */
export function DoorScanner({ onDone }: { onDone: () => void }) {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const [answer, setAnswer] = useState<DoorAnswer | null>(null);
  const [isValidating, setValidating] = useState(false);
  const caption = strings(isValidating ? 'doorValidation.validating' : 'doorValidation.description');
  const spoken = useSpoken(caption, true);
  // The camera sees the same code many times a second, and faster than the screen is drawn.
  const isTaken = useRef(false);
  // Tells scan, after its wait, whether the component is still mounted.
  const isShown = useRef(true);

  // Once the door is open, the phone goes into a pocket.
  useKeepAwake(!answer?.hasOpened);
  // Nothing happens here before the door has opened, so neither a running camera nor a refusal is
  // closed by this.
  useInactiveTimeApp(() => answer?.hasOpened && onDone());

  // The position is asked for as soon as the scanner appears, without prompting for permission,
  // and its result is not used here. The flag is set in the effect and not just at its creation,
  // because React may run an effect's cleanup and then the effect again on the same refs.
  useEffect(() => {
    isShown.current = true;
    void findPosition({ mayAsk: false });
    return () => {
      isShown.current = false;
    };
  }, []);

  // The lock is a ref because a state change would be seen only after the next render, and a
  // second code could slip in before it. It stays set after the reply; scanAgain is what releases
  // it.
  const scan = async (code: string) => {
    if (isTaken.current) return;
    isTaken.current = true;
    setValidating(true);
    const reply = await dispatch(openDoor(code));
    setValidating(false);
    setAnswer(reply);
    // If the member left the screen during the request, the notice has nowhere to be drawn, so the
    // reply is told in a message.
    if (!isShown.current) showMessage(reply.title, reply.text);
  };

  const scanAgain = () => {
    isTaken.current = false;
    setAnswer(null);
  };

  const refuseCamera = () =>
    setAnswer({
      hasOpened: false,
      title: strings('failed'),
      text: strings('doorValidation.errors.no_camera_access'),
      needsSettings: true,
    });

  if (answer) return <DoorNotice answer={answer} onDone={onDone} onRetry={scanAgain} />;
  return (
    <View style={styles.page}>
      <View style={styles.camera}>
        <Scanner onCode={scan} onRefused={refuseCamera} fontFamily={brand.fonts.body.fontFamily}>
          <View style={styles.frame} />
        </Scanner>
      </View>
      <View
        {...spoken}
        role="status"
        style={[styles.caption, { paddingBottom: 32 + bottom }, isValidating && StyleSheet.absoluteFill]}
      >
        {isValidating ? <ActivityIndicator aria-hidden size="large" color="white" /> : null}
        <Text variant="h3" align="center" color="white">
          {caption}
        </Text>
      </View>
    </View>
  );
}

/**
 * Shared by the page and the caption. While a code is validated the caption fills the whole page,
 * and its solid ground then hides the camera.
 */
const ground = { backgroundColor: brand.colors.dark_background };

const styles = StyleSheet.create({
  page: { flex: 1, ...ground },
  camera: { flex: 1 },
  frame: { width: 240, height: 240, borderWidth: 4, borderRadius: 24, borderColor: 'white' },
  caption: { justifyContent: 'center', gap: 20, padding: 32, ...ground },
});
