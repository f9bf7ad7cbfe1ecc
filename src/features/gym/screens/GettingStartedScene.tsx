/*
 * Shows a picture that opens the welcome video in full screen, with a title and a description
 * below it. Nothing is loaded here: the video's address comes from the settings and the words from
 * the strings, so either can change without touching the layout.
 */
import { StyleSheet, View } from 'react-native';
import { settings } from '@/config/settings';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { TopBar } from '@/ui/bars/TopBar';
import { Touchable } from '@/ui/buttons/Touchable';
import { Screen } from '@/ui/layout/Screen';
import { prose } from '@/ui/layout/Section';
import { RefreshableScrollView } from '@/ui/lists/RefreshableScrollView';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

/**
 * The address is read at the press and not when the module loads.
 */
const play = () =>
  ReactNavigationActions.fullscreenVideo({ video: { type: 'bunny', playlist_url: settings.gettingStartedVideoUrl } });

/** The edition's welcome to new members: a video, and where to go on. */
export function GettingStartedScene() {
  return (
    <Screen edges={['top']}>
      <TopBar />
      <RefreshableScrollView tabIndex={0} contentContainerStyle={styles.page}>
        <Touchable label={strings('player.play_video')} pressedOpacity={0.8} onPress={play} style={styles.video}>
          <Picture name="gym_background" fill />
          <Picture name="play_big" size={48} style={styles.play} />
        </Touchable>
        <View style={styles.texts}>
          <Text role="heading" variant="h1">
            {strings('getting_started.title')}
          </Text>
          <Text style={prose}>{strings('getting_started.description')}</Text>
        </View>
      </RefreshableScrollView>
    </Screen>
  );
}

/**
 * The picture keeps its shape at any width: 343 wide gives about 193 high. What reaches over the
 * card's edge is cut off, and the play sign is laid over the lower left corner without taking up
 * room.
 */
const styles = StyleSheet.create({
  page: { gap: 20, padding: 16 },
  video: { aspectRatio: 16 / 9, overflow: 'hidden', ...brand.styles.pictureCard },
  play: { position: 'absolute', left: 12, bottom: 12 },
  texts: { gap: 8 },
});
