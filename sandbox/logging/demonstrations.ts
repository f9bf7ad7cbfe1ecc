/*
 * Gives exercises their video, and some of them an instruction, in one lookup by name. Two sources
 * feed it: a table from a move to the names that share its clip, which is unfolded into one entry
 * per name, and entries written out by hand for those with an instruction. The exercise catalogue
 * spreads the entry that it finds here into its own record. The match is by exact name, so a name
 * has to be spelled alike in both places, and one that is spelled differently gets no video and
 * raises no error.
 */
import type { WorkoutExercise } from '@/api/workouts/records';
import type { Move } from '../media/moves';
import { videos } from '../media/videoRecords';

/**
 * Both are called with a move and give the video record for it.
 */
const { bunny, vimeo } = videos;

/** The exercises that move alike enough to share a clip. */
const alike: Partial<Record<Move, string>> = {
  bench: 'Bench press, Close-grip bench press',
  incline: 'Incline bench press',
  chestpress: 'Dumbbell press',
  fly: 'Chest fly',
  crossover: 'Cable crossover',
  hinge: 'Deadlift',
  reversefly: 'Reverse fly',
  barrow: 'Barbell row',
  pullup: 'Pull-up, Chin-up',
  pulldown: 'Lat pulldown',
  goblet: 'Goblet squat',
  frontsquat: 'Front squat',
  lunge: 'Split squat',
  kick: 'Leg extension, Leg press',
  abduction: 'Hip abduction',
  calf: 'Calf raise',
  bridge: 'Hip thrust',
  press: 'Overhead press',
  raise: 'Lateral raise',
  frontraise: 'Front raise',
  curl: 'Hammer curl, Preacher curl',
  sideplank: 'Side plank',
  crunch: 'Crunch, Sit-up',
  twist: 'Russian twist',
  legraise: 'Leg raise',
  deadbug: 'Dead bug',
  dip: 'Dip',
  pushdown: 'Triceps pushdown, Triceps extension',
  pull: 'Seated row',
  facepull: 'Face pull',
  wallsit: 'Wall sit',
  extension: 'Back extension',
  birddog: 'Bird dog, Cable kickback',
  jump: 'Burpee',
  boxjump: 'Box jump',
  jack: 'Jumping jack',
  stepup: 'Step-up',
  shrug: 'Shrug',
  carry: "Farmer's walk",
  clean: 'Power clean',
  thruster: 'Thruster',
  legcurl: 'Leg curl',
};

/**
 * Unfolds the table: "Pull-up, Chin-up" under pullup becomes two pairs, one for each name, both
 * with the pullup clip. The names are split at a comma followed by a blank, so neither may be
 * missing between two names. The cast is needed because Object.entries widens the keys to string,
 * and "as const" keeps each pair a tuple. If a name stood in two places, the later one would win,
 * and the entries written out by hand come last.
 */
const clips = Object.entries(alike).flatMap(([move, names]) =>
  names.split(', ').map((name) => [name, { video: vimeo(move as Move) }] as const),
);

/** The exercises that come with a video, and some with an instruction, by name. */
export const demonstrations: Record<string, Pick<WorkoutExercise, 'video' | 'instruction'>> = {
  ...Object.fromEntries(clips),
  Squat: {
    video: vimeo('squat'),
    instruction:
      'Stand with your feet shoulder-width apart. Sit back and down with a tall chest, then drive up through your heels.',
  },
  Lunge: {
    video: vimeo('lunge'),
    instruction: 'Take a long step and sink straight down until the back knee almost touches the floor. Do both sides.',
  },
  'Romanian deadlift': {
    video: vimeo('hinge'),
    instruction:
      'Push your hips back with soft knees and a long spine. Keep the bar close, and turn when your hamstrings pull.',
  },
  'Kettlebell swing': {
    video: bunny('swing'),
    instruction: 'Hike the bell back and snap your hips forward. The arms only steer it up to chest height.',
  },
  'Dumbbell row': {
    video: vimeo('row'),
    instruction: 'Lean forward with a flat back. Pull your elbows towards your hips, and lower slowly.',
  },
  'Dumbbell shoulder press': {
    video: vimeo('press'),
    instruction: 'Brace your trunk and press straight up, until your arms are beside your ears.',
  },
  'Biceps curl': {
    video: vimeo('curl'),
    instruction: 'Keep your elbows at your sides, and take twice as long on the way down.',
  },
  'Push-up': {
    video: bunny('pushup'),
    instruction: 'Lower your chest to the floor with the body in one line. From the knees counts too.',
  },
  Plank: {
    video: vimeo('plank'),
    instruction: 'Rest on your forearms and toes. Squeeze your glutes and keep breathing.',
  },
  'Mountain climber': {
    video: bunny('climber'),
    instruction: 'From a high plank, drive one knee at a time towards your chest without lifting your hips.',
  },
  'Glute bridge': {
    video: vimeo('bridge'),
    instruction: 'Lie with your knees bent and lift your hips until knees, hips and shoulders line up.',
  },
};
