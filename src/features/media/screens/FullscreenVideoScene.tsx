import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { IconButton } from '@/ui/buttons/IconButton';
import { usePopup } from '@/ui/popups/usePopup';
import { VideoPlayer } from '../components/VideoPlayer';

export function FullscreenVideoScene({ route }: ScreenProps<'fullscreenVideo'>) {
  const popup = usePopup();
  const insets = useSafeAreaInsets();
  return (
    <View style={styles.screen}>
      <VideoPlayer video={route.params.video} autoPlay fullScreen sound style={styles.player} />
      <IconButton
        icon="close"
        size={20}
        label={strings('kit.close')}
        onPress={() => popup.close({ fade: false })}
        style={[styles.close, { top: insets.top + 10, right: insets.right + 20 }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: brand.colors.white },
  player: { flex: 1 },
  close: { position: 'absolute', width: 50, height: 50, borderRadius: 25, backgroundColor: brand.colors.white },
});
