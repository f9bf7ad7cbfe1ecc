/*
 * Lays out the detail view of a workout from top to bottom: figures, coach and instruction,
 * comment, pictures, attachments, the activities and exercises performed, and the social part. One
 * flag, isFriend, decides what is held back or led elsewhere when the entry belongs to a friend.
 * Most parts get the data and decide themselves what to show, while refreshItem and
 * onRenderKeyboard go only to the social part.
 */
import type { WorkoutData } from '@/api/diary/records';
import type { MediaItem, VideoRecord } from '@/api/workouts/records';
import { brand } from '@/config/style';
import { useUnits } from '@/features/common/useUnits';
import type { KeyboardRequest } from '@/features/social/components/useCommentInput';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { CardSection } from '@/ui/layout/Section';
import { StatsCard } from '@/ui/layout/StatsCard';
import { ShortenedText } from '@/ui/text/ShortenedText';
import { workoutStats } from '../../figures';
import { CoachInfo } from '../CoachInfo';
import { Attachments } from '../detail/Attachments';
import { CommentSection } from '../detail/CommentSection';
import { CrewliftPoints, type Owner, showsPoints } from '../detail/CrewliftPoints';
import { Images } from '../Images';
import { WorkoutSocial } from './WorkoutSocial';
import { PerformedWorkoutActivities, PerformedWorkoutExercises } from './workoutParts';

interface Props {
  data: WorkoutData;
  user: Owner;
  isFriend: boolean;
  refreshItem: () => Promise<void>;
  onRenderKeyboard: (request: KeyboardRequest) => void;
}

const { buy } = brand.colors.buttons;

/** A workout's videos come as attachments or as bare videos. */
const asAttachment = (video: VideoRecord | MediaItem, index: number): MediaItem =>
  'data' in video ? video : { id: index, type: 'video', data: video };

/**
 * The card about the workout's origin: points, coach program, a link to the store and the coach's
 * instruction, each of which may be missing.
 */
function About({
  data: { coachinfo, coach_instruction, score },
  user,
  isFriend,
}: Pick<Props, 'data' | 'user' | 'isFriend'>) {
  // Tests the same things that the card shows, so that no empty card is left. A part added below
  // needs its own test here.
  if (!coachinfo && !coach_instruction && !showsPoints(score, user)) return null;
  const id = coachinfo?.product_id;
  // Only a friend's entry leads to the store, and only if the program has a product id. For a
  // friend without one this is null, which makes the CoachInfo row no button. On the member's own
  // entry the override is undefined instead, and the row opens the program.
  const openStore = isFriend && id ? () => ReactNavigationActions.product({ id }) : null;
  // The heading speaks of the workout's description, so it appears only with an instruction;
  // points or a coach alone stand in a card without it.
  return (
    <CardSection title={coach_instruction && strings('notations.about_workout')}>
      <CrewliftPoints points={score} user={user} />
      <CoachInfo info={coachinfo} actionOverride={isFriend ? openStore : undefined} />
      {openStore ? (
        <GradientButton
          text={strings('challenges.to_the_store')}
          size="medium"
          colors={[buy.start, buy.end]}
          textStyle={{ color: buy.title }}
          onPress={openStore}
        />
      ) : null}
      {coach_instruction ? <ShortenedText text={coach_instruction} /> : null}
    </CardSection>
  );
}

/**
 * The two callbacks are split off so that `props` can be spread into About with just the data,
 * user and isFriend that it takes.
 */
export function NotationWorkout({ refreshItem, onRenderKeyboard, ...props }: Props) {
  const { data, user, isFriend } = props;
  const units = useUnits();

  // A friend sees neither attachments nor videos, and the exercises are marked as not public if a
  // friend's workout belongs to a coach program. On the member's own entry they count as public.
  // The social part needs an id to attach boosts and comments to, so an entry without one does not
  // get it.
  return (
    <>
      <StatsCard figures={workoutStats(data, units)} />
      <About {...props} />
      {data.comment ? <CommentSection title={strings('comments')} text={data.comment} /> : null}
      <Images images={data.images} route_image_url={data.route_image_url} />
      {isFriend ? null : (
        <>
          <Attachments data={data} />
          <Attachments data={data} media={data.workout_videos?.map(asAttachment) ?? []} />
        </>
      )}
      <PerformedWorkoutActivities activities={data.cardiogym_activities} />
      <PerformedWorkoutExercises
        exercises={data.strength_exercises}
        workoutOrder={data.workout_order}
        exercisesArePublic={!isFriend || !data.coachinfo}
      />
      {data.id ? <WorkoutSocial id={data.id} {...{ data, user, refreshItem, onRenderKeyboard }} /> : null}
    </>
  );
}
