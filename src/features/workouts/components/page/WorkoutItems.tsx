/*
 * Draws a workout's order by turning each item into an exercise row, a rest or a block. A block
 * holds an order of its own and draws it with WorkoutItems again, so the two components call each
 * other until a block contains no further blocks. The workout and the weight unit travel along
 * unchanged, since exercises at any depth are looked up in the one list that the workout holds.
 */
import { StyleSheet, View } from 'react-native';
import type { LapData, WorkoutOrderItem, WorkoutTemplate } from '@/api/workouts/records';
import { brand } from '@/config/style';
import { BlockNotes } from '@/features/player/components/exercise/BlockNotes';
import { WorkoutExerciseRow } from '@/features/player/components/exercise/WorkoutExerciseRow';
import { shownName } from '@/i18n/shownName';
import { strings } from '@/i18n/strings';
import { secondsText } from '@/i18n/times';
import { LongRows } from '@/ui/lists/LongRows';
import { Text } from '@/ui/text/Text';
import { blockHeadings, isNumbered } from '../../workoutPage';

/**
 * What each level of nesting needs besides its own order.
 */
interface Context {
  workout: WorkoutTemplate;
  weightUnit?: string;
}

/** Exercises, rests and blocks, in their order. An exercise that the workout does not list is left out. */
export function WorkoutItems({ order, ...context }: Context & { order: readonly WorkoutOrderItem[] }) {
  const { workout, weightUnit } = context;
  // Read by the same index as the order, so both must stay aligned: the heading of the block at
  // place 2 is headings[2]. It is worked out anew from the order of each level.
  const headings = blockHeadings(order);

  // The place serves as the key because the same exercise can occur more than once in an order,
  // which would make its id a duplicate key.
  const draw = (item: WorkoutOrderItem, place: number) => {
    if (item.type === 'lap') return <Block key={place} block={item.data} heading={headings[place]} {...context} />;
    if (item.type === 'rest') return <Rest key={place} seconds={item.data.duration} />;
    // Leaves out item types that this page does not know, and narrows the type for the lookup
    // below.
    if (item.type !== 'exercise') return null;
    // The item carries only an id, and the exercise itself is in the workout's list. Should an id
    // occur twice there, the last one counts: with the ids 7, 8, 7, an item for 7 gets the third
    // exercise.
    const exercise = workout.strength_exercises?.findLast(({ id }) => id === item.data.exercise_id);
    if (!exercise) return null;
    return (
      <WorkoutExerciseRow
        key={place}
        {...{ exercise, weightUnit }}
        data={item.data}
        fallbackImage={workout.header_url}
      />
    );
  };
  return <LongRows items={order} renderRow={draw} />;
}

function Rest({ seconds }: { seconds?: number }) {
  return (
    <View style={styles.rest}>
      <Text variant="tabText" color={brand.colors.light_text}>
        {`${strings('workout.rest')} ${secondsText(seconds)}`}
      </Text>
    </View>
  );
}

/**
 * The block's own title appears below the heading only if isNumbered accepts the block. A block
 * without a lap_order still shows its heading and notes, with no rows under them.
 */
function Block({ block, heading, ...context }: Context & { block: LapData; heading?: string }) {
  return (
    <View style={styles.block}>
      <View style={styles.heading}>
        <Text role="heading" variant="groupBold" color={brand.colors.onPrimary}>
          {heading}
        </Text>
      </View>
      <View style={styles.body}>
        {block.title && isNumbered(block) ? <Text variant="header">{shownName(block.title)}</Text> : null}
        <BlockNotes rules={block.rules} comment={block.comment} />
        <WorkoutItems order={block.lap_order ?? []} {...context} />
      </View>
    </View>
  );
}

const { highlight, page_background } = brand.colors;

/**
 * The heading's lower left corner is square and its colour is that of the body's left border, so
 * the two join into one shape. Change `highlight` or that corner for both.
 */
const styles = StyleSheet.create({
  rest: {
    alignSelf: 'center',
    paddingHorizontal: 16,
    paddingVertical: 6,
    borderRadius: brand.pillRadius,
    backgroundColor: page_background,
  },
  block: { marginVertical: 6 },
  heading: {
    alignSelf: 'flex-start',
    paddingHorizontal: 14,
    paddingVertical: 6,
    borderRadius: brand.pillRadius,
    borderBottomLeftRadius: 0,
    backgroundColor: highlight,
  },
  body: { gap: 12, paddingTop: 12, paddingLeft: 14, borderLeftWidth: 3, borderLeftColor: highlight },
});
