/*
 * Plays the video handed over by the route across the whole page, at once and with sound, with a
 * button on top that closes the popup without a fade.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { brand } from '@/config/style';
import type { ScreenProps } from '@/navigation/types';
import { CloseButton } from '@/ui/buttons/CloseButton';
import { usePopup } from '@/ui/popups/usePopup';
import { VideoPlayer } from '../components/VideoPlayer';

export function FullscreenVideoScene({ route }: ScreenProps<'fullscreenVideo'>) {
  const popup = usePopup();
  // The screen may turn here, which can move a notch to the side: a right inset of 44 puts the
  // button 50 from the edge.
  const insets = useSafeAreaInsets();
  return (
    <View style={styles.screen}>
      <VideoPlayer video={route.params.video} autoPlay fullScreen sound style={styles.player} />
      <CloseButton onPress={() => popup.close({ fade: false })} style={{ top: insets.top, right: insets.right + 6 }} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: brand.colors.white },
  player: { flex: 1 },
});
