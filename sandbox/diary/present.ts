/*
 * Turns a stored entry into the record that a member receives. `present` joins the saved data with
 * what is worked out anew at each reading: the owner, the change in weight and BMI, the word for a
 * feeling, and the reactions as the viewer sees them. None of this is written back to the entry.
 */
import type { NotationOwner, NotationRecord, NotationType, WeightData } from '@/api/diary/records';
import type { Db } from '../core/db';
import { heroPicture, iconId, type Pictogram } from '../logging/pictograms';
import { findMember } from '../user/members';
import { type Entry, performedOf } from './entries';
import { reactionsOf } from './reactions';

const icons: Record<NotationType, Pictogram> = {
  workout: 'dumbbell',
  task: 'checklist',
  test: 'timer',
  image: 'camera',
  knowledge: 'book',
  feeling: 'face',
  injury: 'cross',
  measure: 'tape',
  padelrank: 'racket',
  steps: 'walk',
  weight: 'scale',
  torvaneapp_notation: 'book',
};

/**
 * The saved value is the index: 0 is "Fantastic" and 9 is "Very bad". `derived` answers "Awful"
 * for anything outside the list.
 */
const feelings = ['Fantastic', 'Great', 'Very good', 'Good', 'Quite good', 'Okay', 'So-so', 'Tired', 'Bad', 'Very bad'];

const tenths = (value: number) => Math.round(value * 10) / 10;

function ownerOf(db: Db, id: number): NotationOwner | undefined {
  const user = findMember(db, id)?.user;
  if (!user) return undefined;
  const { username, firstname, lastname, image, show_crewlift_score } = user;
  return { id, username, firstname, lastname, image, show_crewlift_score };
}

/**
 * `performedOf` hands out the stored objects themselves, so `indexOf` can find `data` by identity;
 * a copy would not be found. The first weighing, or one not performed, has none before it and is
 * compared with itself, giving a change of 0. Height is in centimetres: 80 kg at 200 gives 80 / 2²
 * = 20, and without a height the BMI is 0.
 */
function weighing(db: Db, userId: number, data: WeightData) {
  const all = performedOf(db, userId, 'weight');
  const before = all[all.indexOf(data) - 1] ?? data;
  const metres = (findMember(db, userId)?.user.preferences.length ?? 0) / 100;
  return { unit: 'kg', change: tenths(data.value - before.value), bmi: metres ? tenths(data.value / metres ** 2) : 0 };
}

function derived(db: Db, entry: Entry): object {
  if (entry.type === 'weight') return weighing(db, entry.userId, entry.data);
  return entry.type === 'feeling' ? { feeling: feelings[entry.data.value] ?? 'Awful' } : {};
}

/** An entry as the services send it to a member. */
export function present<Type extends NotationType>(db: Db, entry: Entry<Type>, viewerId: number) {
  const { type, data, userId } = entry as Entry;
  const icon_id = data.icon_id ?? iconId(icons[type]);
  // Order decides here: a saved `header_url` replaces the default picture, whereas derived values
  // and reactions replace saved fields of the same name.
  return {
    type,
    user: ownerOf(db, userId),
    data: {
      ...(type === 'workout' && { header_url: heroPicture(icon_id) }),
      ...data,
      // Of what was saved, only the name of the activity comes back.
      ...(type === 'workout' && { activity_id: undefined }),
      ...derived(db, entry as Entry),
      ...reactionsOf(db, { kind: type, id: data.id ?? 0 }, viewerId),
      icon_id,
      user_id: userId,
      // A test has its place in a program under a name of its own.
      ...(type === 'test' && { scheduled_notation_info: undefined }),
    },
  } as NotationRecord<Type>;
}
