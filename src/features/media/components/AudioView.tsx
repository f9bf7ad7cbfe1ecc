/*
 * Draws the card that controls one audio attachment through a track player shared by the whole
 * app. The media id selected in the store decides whether this card follows that player: the
 * matching card reads the live status, and the others read a constant one. The button pauses,
 * resumes or starts the track, and a start also makes this card the selected one. Dragging the
 * slider keeps a local position, which wins over the player's until the seek is done.
 */
import { useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FileAttachment } from '@/api/workouts/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { isWebAddress } from '@/lib/addresses';
import { Slider } from '@/platform/Slider';
import { trackPlayer } from '@/platform/trackPlayer';
import { getTrackStatus, NO_TRACK, onTrackStatus } from '@/platform/trackStatus';
import { setSelectedMediaId } from '@/store/diary/entry/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { RoundButton } from '@/ui/buttons/RoundButton';
import { Card } from '@/ui/layout/Card';
import { SpokenText } from '@/ui/text/SpokenText';
import { Text } from '@/ui/text/Text';

interface Props {
  data: FileAttachment;
  /** The track's artwork and artist on the lock screen. */
  header?: string;
  coachName?: string;
}

/**
 * Cuts hours, minutes and seconds out of the ISO form of a date, so 75 gives 00:01:15. The
 * argument has to be finite, since toISOString throws on an invalid date.
 */
const clock = (seconds: number) => new Date(seconds * 1000).toISOString().slice(11, 19);

/** One attachment's controls for the app's one track player. The track plays on when the card is gone. */
export function AudioView({ data: { id, title = '', data }, header, coachName = '' }: Props) {
  const dispatch = useAppDispatch();
  const selected = useAppSelector((state) => state.notation.selectedMediaId === id);
  // React compares snapshots by identity, so the value for a card that is not selected has to be a
  // constant; a fresh object at each call would make it render without end.
  const status = useSyncExternalStore(onTrackStatus, () => (selected ? getTrackStatus() : NO_TRACK));
  const [draggedTo, setDraggedTo] = useState<number>();
  // A drag to second 0 still counts here, while || would fall back to the player's position.
  const position = draggedTo ?? status.position;
  const running = status.state === 'playing' || status.state === 'loading';

  const toggle = () => {
    // Loading counts as running, so a press during loading pauses instead of starting the track a
    // second time.
    if (running) return trackPlayer.pause();
    if (status.state === 'paused') return trackPlayer.play();
    // Any state that is neither running nor paused ends up here, so a failed track is started anew
    // from its address.
    trackPlayer.start({ url: data.url, title, artist: coachName, artwork: header });
    dispatch(setSelectedMediaId(id));
  };

  const drag = (seconds: number) => {
    // Later moves of the same drag find a position already set and send no further pause.
    if (draggedTo === undefined) trackPlayer.pause();
    setDraggedTo(seconds);
  };

  const release = (seconds: number) => {
    // The dragged position stays until the seek resolves; dropped earlier, the thumb would jump
    // back to the old place.
    void trackPlayer.seekTo(seconds).then(() => setDraggedTo(undefined));
    trackPlayer.play();
  };

  // While the duration is 0 the slider is disabled, gets 1 as its maximum so that its range isn't
  // empty, and the total time is left out.
  return (
    <Card style={styles.card}>
      <Text variant="header" size={16}>
        {title}
      </Text>
      <View style={styles.controls}>
        <RoundButton
          label={strings(running ? 'player.pause_audio' : 'player.play_audio', { title })}
          icon={running ? 'pause_button_no_shadow' : 'play_button_no_shadow'}
          colorPreset="primary"
          loading={status.state === 'loading'}
          disabled={!isWebAddress(data.url)}
          onPress={toggle}
        />
        <View style={styles.progress}>
          <Slider
            label={strings('player.audio_position', { title })}
            valueText={clock(position)}
            value={Math.round(position)}
            min={0}
            max={Math.round(status.duration) || 1}
            disabled={status.duration === 0}
            color={brand.colors.primary}
            restColor="lightgrey"
            style={styles.slider}
            onChange={drag}
            onRelease={release}
          />
          <View style={styles.times}>
            {status.state === 'failed' ? (
              <SpokenText size={12} color={brand.colors.error}>
                {strings('kit.load_failed')}
              </SpokenText>
            ) : (
              <Text size={12}>{clock(position)}</Text>
            )}
            {status.duration > 0 ? <Text size={12}>{clock(status.duration)}</Text> : null}
          </View>
        </View>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: 120,
    justifyContent: 'space-between',
    marginVertical: 10,
    marginHorizontal: 16,
  },
  controls: { flexDirection: 'row', gap: 20, marginTop: 10 },
  progress: { flex: 1 },
  // As high as the button, so that the track begins at its middle.
  slider: { height: 40 },
  times: { flexDirection: 'row', justifyContent: 'space-between', marginTop: -8 },
});
