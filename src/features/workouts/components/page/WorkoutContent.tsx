/*
 * Lays out the body of a workout's page from top to bottom: figures, notes, intro video, media,
 * the items in their order, cardio gym activities and the workout's own video. Parts whose data is
 * missing are mostly left out together with their headings. The units come from the user's
 * preferences and are handed down, so that the parts below need not look them up.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WorkoutTemplate } from '@/api/workouts/records';
import { PELNO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';
import { Media } from '@/features/media/components/Media';
import { StreamableVideoViewHolder } from '@/features/media/components/StreamableVideoViewHolder';
import { VideoViewHolder } from '@/features/media/components/VideoViewHolder';
import { strings } from '@/i18n/strings';
import { useAppSelector } from '@/store/hooks';
import { selectPreferences } from '@/store/user/selectors';
import { StatsCard } from '@/ui/layout/StatsCard';
import { useRoomAtFoot } from '@/ui/layout/useRoomAtFoot';
import { Text } from '@/ui/text/Text';
import { TextWithLink } from '@/ui/text/TextWithLink';
import { recordedValues } from '../../workoutPage';
import { CardiogymExerciseInfo } from './CardiogymExerciseInfo';
import { WorkoutItems } from './WorkoutItems';

/**
 * Shared by the intro video and the workout's own video, so that both play alike.
 */
const playback = { fullScreen: true, autoPlay: true, showControls: true };

export function WorkoutContent({ workout }: { workout: WorkoutTemplate }) {
  // The distance unit is also set on each cardio gym row after the record is spread, so it wins
  // over a distance_unit that the record may carry.
  const { unit_distance, unit_weight } = useAppSelector(selectPreferences);
  const { intro_video, coach_instruction, header_url } = workout;
  // Only the first video is shown, at the very end of the page. Whether there is one also decides
  // the padding at the foot.
  const video = workout.workout_videos?.[0];
  const figures = recordedValues(workout, unit_distance);

  // useRoomAtFoot is a hook although it is called inside the JSX, so no early return may be put
  // before this point. Without a video it receives the extra bottom padding of 100, which keeps
  // the last items clear of the floating buttons.
  return (
    <View style={useRoomAtFoot([styles.content, !video && styles.aboveButtons])}>
      <View style={figures.length > 0 && styles.figures}>
        <StatsCard whole figures={figures} />
      </View>
      <Note title={strings('workout.about_workout')} text={coach_instruction} />
      <Note title={strings('home.comment')} text={workout.comment} />
      {intro_video ? (
        <Section title={strings('workout.intro_video')}>
          <Text color={brand.colors.light_text}>{strings('workout.intro_video_description')}</Text>
          <VideoViewHolder video={intro_video} {...playback} style={styles.intro} />
        </Section>
      ) : null}
      <Media media={workout.media} header={header_url} coachName={workout.coachinfo?.name ?? ''} />
      <View style={styles.items}>
        <WorkoutItems order={workout.workout_order ?? []} workout={workout} weightUnit={unit_weight} />
        {workout.cardiogym_activities?.map((row, place) => (
          <CardiogymExerciseInfo key={place} {...row} distance_unit={unit_distance} />
        ))}
      </View>
      {video ? (
        <StreamableVideoViewHolder
          video={video}
          {...playback}
          title={strings('workout.play_workout')}
          videoName={workout.title}
          videoDescription={coach_instruction}
        />
      ) : null}
    </View>
  );
}

/**
 * Gives its children a heading and the side padding that the surrounding view leaves out.
 */
function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.section}>
      <Text role="heading" variant="h4">
        {title}
      </Text>
      {children}
    </View>
  );
}

/**
 * A missing or empty text drops the heading as well, so callers can pass optional fields
 * unchecked. The PELNO edition shows the text plain, the others through TextWithLink.
 */
function Note({ title, text }: { title: string; text?: string }) {
  if (!text) return null;
  return (
    <Section title={title}>
      {isWL(PELNO) ? <Text style={styles.note}>{text}</Text> : <TextWithLink text={text} style={styles.note} />}
    </Section>
  );
}

/**
 * The outer view sets no side padding, so the sections and the items each bring 16 of their own.
 * The intro's height follows from its width: at 320 wide it is 320 × 9 / 16 = 180 high.
 */
const styles = StyleSheet.create({
  content: { paddingTop: 10 },
  // The workout's video brings this room along.
  aboveButtons: { paddingBottom: 100 },
  figures: { paddingVertical: 10 },
  section: { gap: 6, paddingHorizontal: 16, paddingVertical: 10 },
  note: { lineHeight: 21 },
  intro: { width: '100%', aspectRatio: 16 / 9, marginTop: 4, borderRadius: 12 },
  items: { gap: 14, paddingHorizontal: 16, paddingTop: 16, paddingBottom: 10 },
});
