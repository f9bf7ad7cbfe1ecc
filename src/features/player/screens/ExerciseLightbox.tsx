/*
 * Shows one exercise over the page before it: its video, or else the fallback picture if there is
 * one, and below that its name and a text. All of it comes from the route's params, and no state
 * is kept here.
 */
import { StyleSheet, View } from 'react-native';
import { VideoPlayer } from '@/features/media/components/VideoPlayer';
import type { ScreenProps } from '@/navigation/types';
import { useKeepAwake } from '@/platform/keepAwake';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { useIsInView } from '@/ui/lists/useReturn';
import { Text } from '@/ui/text/Text';
import { VideoLightbox } from '../components/VideoLightbox';

export function ExerciseLightbox({ route }: ScreenProps<'exercise_lightbox'>) {
  const { exercise, fallbackImage, showInstruction = true } = route.params;
  const { name = '', video } = exercise;
  // Neither text stands in for the other: if the chosen one is missing, none is drawn.
  const text = showInstruction ? exercise.instruction : exercise.explanation;
  // Holds the screen awake only while this page is in view, so another page opened on top of it
  // does not inherit the lock.
  useKeepAwake(useIsInView());
  return (
    <VideoLightbox label={name}>
      {video ? <VideoPlayer video={video} autoPlay loop style={styles.media} /> : null}
      {!video && fallbackImage ? <RemotePicture uri={fallbackImage} style={styles.media} /> : null}
      <View style={styles.texts}>
        <Text role="heading" variant="h4" align="center" style={styles.name}>
          {name}
        </Text>
        {text ? (
          <Text variant="large_body" style={styles.text}>
            {text}
          </Text>
        ) : null}
      </View>
    </VideoLightbox>
  );
}

const styles = StyleSheet.create({
  media: { width: '100%', aspectRatio: 1.78 },
  // Covers the last line of the video's black ground, which a rounded height can leave free.
  texts: { gap: 10, marginTop: -1, padding: 20, paddingBottom: 30, backgroundColor: 'white' },
  // Without a picture the close button lies beside the name.
  name: { marginHorizontal: 28 },
  text: { lineHeight: 23 },
});
