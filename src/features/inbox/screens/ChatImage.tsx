/*
 * Lays two versions of a picture over each other on a black page and lets the screen rotate while
 * it is mounted. The medium one is sized here from the window and the picture's shape; the large
 * one fills the page and fits itself.
 */
import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { lockToPortrait, unlockOrientation } from '@/platform/orientation';
import { FocusAwareStatusBar } from '@/ui/bars/FocusAwareStatusBar';
import { CloseDisc } from '@/ui/buttons/CloseButton';
import { Touchable } from '@/ui/buttons/Touchable';
import { RemotePicture } from '@/ui/images/RemotePicture';

/** A picture of a conversation, as large as the screen. A tap closes it. */
export function ChatImage({ route, navigation }: ScreenProps<'ChatImage'>) {
  const { mediumUrl, largeUrl, width, height } = route.params.image;
  const window = useWindowDimensions();
  const insets = useSafeAreaInsets();
  // Two zeros give NaN and a width of zero gives 0; both fall back to 1, a square.
  const shape = width / height || 1;
  // The widest that fits both ways. In a window of 400 by 800, a picture of 1600 by 800 has shape
  // 2 and shows at 400 by 200; one of 500 by 2000 has shape 0.25 and shows at 200 by 800.
  const shownWidth = Math.min(window.width, window.height * shape);

  useEffect(() => {
    unlockOrientation();
    // Returned and not called, so that React runs it as the cleanup when the page closes.
    return lockToPortrait;
  }, []);

  return (
    <Touchable label={strings('kit.close')} pressedOpacity={1} onPress={navigation.goBack} style={styles.page}>
      <FocusAwareStatusBar barStyle="light-content" />
      {/* The smaller picture, which has loaded before, shows until the large one covers it. */}
      <RemotePicture uri={mediumUrl} style={{ width: shownWidth, height: shownWidth / shape }}>
        {null}
      </RemotePicture>
      <RemotePicture uri={largeUrl} fit="contain" label={strings('kit.picture')} style={styles.large} />
      <CloseDisc style={[styles.close, { top: insets.top + 10, right: insets.right + 16 }]} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'black' },
  large: StyleSheet.absoluteFill,
  close: { position: 'absolute' },
});
