/*
 * Builds the content of each demo template from small helpers: exercise, set, hold, rest and block
 * make the entries of a workout_order, machine makes gym-cardio rows, and workout wraps them with
 * a title, activity, duration and header picture. Exercises and activities are looked up by name,
 * so the names here are the link to those lists. The templates are built once, when the module
 * loads, and seedInventory then stores them under the ids of demoTemplateIds.
 */
import type { ExerciseEntry, LapData, LapEntry, RestEntry, WorkoutTemplate } from '@/api/workouts/records';
import { demoCoachInfo } from '../diary/demoWeek';
import { activityNamed } from '../logging/activities';
import { exerciseNamed } from '../logging/exercises';
import { photo, photoOf } from '../media/addresses';
import { audioFile, videos } from '../media/videoRecords';
import type { demoTemplateIds } from './demoIds';

/**
 * The zeros are only defaults: data is spread last, so whatever the caller passes wins, an
 * explicit undefined included. set('Squat', 8, 55) gives 8 reps at 55 with duration 0, while
 * set('Push-up', 8) passes weight as undefined and so does not keep the 0.
 */
const exercise = (name: string, data: Partial<ExerciseEntry['data']>): ExerciseEntry => {
  const { id, video } = exerciseNamed(name);
  return { type: 'exercise', video, data: { exercise_id: id, name, reps: 0, weight: 0, duration: 0, ...data } };
};
const set = (name: string, reps: number, weight?: number, coach_instruction?: string) =>
  exercise(name, { execution_type: 'reps', reps, weight, coach_instruction });
/**
 * Leaves reps and weight at 0. The duration is in seconds, so hold('Plank', 45) lasts three
 * quarters of a minute.
 */
const hold = (name: string, duration: number) => exercise(name, { execution_type: 'time', duration });
const rest = (duration: number): RestEntry => ({ type: 'rest', data: { duration } });
/**
 * What data holds overrides the defaults, and the entries follow as further arguments in the order
 * they are done. The Finisher passes type 'time' and duration 300 and keeps iterations at 1; Push
 * and pull keeps type 'iterations' and raises the count to 3.
 */
const block = (data: Omit<LapData, 'lap_order'>, ...lap_order: LapData['lap_order']): LapEntry => ({
  type: 'lap',
  data: { type: 'iterations', iterations: 1, ...data, lap_order },
});

/**
 * The fields are spread last, so a template can replace anything worked out here: intervals and
 * videoClass bring their own header_url. Minutes become seconds, 45 giving 2700.
 */
function workout(title: string, activity: string, minutes: number, fields: WorkoutTemplate): WorkoutTemplate {
  // Takes id and name out so that they do not reach the template under those keys: the id goes in
  // as activity_id, and what is left, such as type, is spread in unchanged.
  const { id, name, ...kind } = activityNamed(activity);
  const header_url = photoOf(`${title} ${activity}`, kind.type === 'cardio' ? 'outdoors' : 'gym');
  return { title, activity, activity_id: id, ...kind, duration: minutes * 60, header_url, ...fields };
}

/**
 * Durations end up in seconds, as in workout. The template's own total is not summed from these
 * rows: machines states 35 minutes, which 10, 15 and 10 add up to, so change them together.
 */
const machine = (activity: string, minutes: number, distance: number, level: number, comment = '') => ({
  activity,
  activity_id: activityNamed(activity).id,
  duration: minutes * 60,
  distance,
  level,
  comment,
});

/** A workout that is a product of its own, and so can be made a favourite. */
const soldAlone = (product_id: number, type: string) => ({
  name: demoCoachInfo.name,
  image: demoCoachInfo.image,
  product_id,
  type,
});

/**
 * The Record type demands an entry for each key of demoTemplateIds, so a new id does not compile
 * without its template. The product ids 751 and 752 given to soldAlone repeat the order numbers
 * that demoInventory assigns to the same two templates; keep them equal.
 */
export const demoTemplates: Record<keyof typeof demoTemplateIds, WorkoutTemplate> = {
  fullBody: workout('Full body strength', 'Strength training', 45, {
    coach_instruction:
      'Heavy legs first, then a superset for the upper body and a short finisher. Stop each set with two good repetitions left.',
    intro_video: videos.vimeo('class'),
    media: [
      { id: 7011, type: 'audio', title: 'Cool-down breathing', data: { url: audioFile } },
      { id: 7012, type: 'pdf', title: 'Your training week', data: { url: '/media/document/training-week.pdf' } },
    ],
    workout_order: [
      set('Squat', 10, 40, 'A warm-up set: slow on the way down.'),
      rest(60),
      set('Squat', 8, 55),
      rest(90),
      set('Romanian deadlift', 10, 47.5),
      block(
        { title: 'Push and pull', iterations: 3, rules: 'No rest between the two exercises.' },
        set('Dumbbell shoulder press', 10, 12),
        set('Dumbbell row', 12, 16),
        rest(45),
      ),
      block(
        { type: 'time', title: 'Finisher', duration: 300, rules: 'As many rounds as you can in five minutes.' },
        set('Kettlebell swing', 15, 16),
        set('Push-up', 8),
      ),
      hold('Plank', 45),
    ],
  }),

  quickStart: workout('Quick start', 'Bodyweight training', 3, {
    intensity: 'low',
    coach_instruction: 'A taste of everything, to get to know the player.',
    workout_order: [
      set('Squat', 10, 20),
      rest(5),
      set('Push-up', 8),
      hold('Plank', 6),
      block({ type: 'time', title: 'Sprint', duration: 8 }, set('Mountain climber', 10), set('Lunge', 4)),
    ],
  }),

  upperBody: workout('Push and pull', 'Strength training', 40, {
    comment: 'Add 2.5 kg to the bench press when all three rounds go to eight.',
    media: [videos.youtube('press')],
    workout_order: [
      block({ title: 'Main lifts', iterations: 3 }, set('Bench press', 8, 40), set('Dumbbell row', 10, 18), rest(90)),
      block(
        { iterations: 2, comment: 'Light and strict.' },
        set('Dumbbell shoulder press', 12, 10),
        set('Biceps curl', 12, 8),
        rest(60),
      ),
      set('Push-up', 15),
    ],
  }),

  tempoRun: workout('Tempo run', 'Running', 40, {
    distance: 7.5,
    intensity: 'high',
    pulse_average: 158,
    pulse_max: 174,
    borgscale: 15,
    coach_instruction: 'Ten easy minutes, twenty at a pace where you can only say a few words, and ten to cool down.',
  }),

  machines: workout('Row, ride, run', 'Gym cardio', 35, {
    cardiogym_activities: [
      machine('Rowing machine', 10, 2.2, 5, 'Build the pace every two minutes.'),
      machine('Exercise bike', 15, 7, 8),
      machine('Treadmill', 10, 1.8, 2),
    ],
  }),

  intervals: workout('Twenty-minute burn', 'Interval training', 20, {
    coachinfo: soldAlone(751, 'workout'),
    header_url: photo('terrace-swing', 751),
    intensity: 'high',
    coach_instruction: 'Work hard while the clock runs, and take every second of the rests.',
    media: [{ id: 7061, type: 'video', title: 'The kettlebell swing', data: videos.bunny('swing') }],
    workout_order: [
      block({ title: 'Warm-up', iterations: 2 }, hold('Squat', 30), hold('Glute bridge', 30), rest(15)),
      block(
        {
          type: 'time_iterations',
          title: 'Every minute',
          duration: 60,
          iterations: 6,
          rules: 'Rest for what is left of the minute.',
        },
        set('Kettlebell swing', 12, 16),
        set('Push-up', 6),
      ),
      rest(60),
      block({ title: 'Last push', iterations: 4 }, hold('Mountain climber', 20), rest(10), hold('Plank', 20), rest(10)),
    ],
  }),

  videoClass: workout('Morning circuit', 'Circuit training', 15, {
    coachinfo: soldAlone(752, 'grouptraining'),
    header_url: photo('studio-climber', 752),
    coach_instruction: 'Roll out a mat, press play and follow along.',
    workout_videos: [videos.bunny('class')],
  }),

  coached: workout('Legs and glutes', 'Strength training', 35, {
    coachinfo: { ...demoCoachInfo, day: 12, total_days: 56 },
    coach_instruction: 'Week two: the same lifts as last week, with one more round.',
    workout_order: [
      block({ title: 'Strength', iterations: 3 }, set('Squat', 8, 50), set('Lunge', 10, 12), rest(75)),
      set('Glute bridge', 15, 20, 'Hold for a second at the top.'),
      hold('Wall sit', 40),
    ],
  }),

  friends: workout("Maja's core circuit", 'Bodyweight training', 15, {
    workout_order: [
      block({ iterations: 3 }, hold('Plank', 40), set('Glute bridge', 15), hold('Mountain climber', 30), rest(30)),
    ],
  }),
};
