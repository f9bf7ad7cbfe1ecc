/*
 * Lets a member edit one gym machine's entry in a lightbox, working on a copy held in state. The
 * field rows merge their new values into that copy and leave the activity passed in as it was.
 * Closing goes in two stages: open turns false first, and once the lightbox reports that it has
 * closed, the copy goes to the callback. A duration remembered under the activity's key is loaded
 * after mounting and fills in a missing one.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { CardiogymActivity } from '@/api/workouts/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { clockText } from '@/lib/seconds';
import { getDurationForExercise, saveDurationForExercise } from '@/store/logging/remembered';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { IconButton } from '@/ui/buttons/IconButton';
import { ValueRow } from '@/ui/fields/ValueRow';
import { Text } from '@/ui/text/Text';
import { askDuration, warnOfNoDuration } from '../../prompts';
import { durationKeyOf } from '../../saveCurrentWorkout';
import { CaloriesRow, DistanceRow, IntensityRow, WholeNumberRow } from '../fieldRows';
import { InlineLightbox } from '../InlineLightbox';

interface Props {
  activity: CardiogymActivity;
  /** Gets the edited copy when the editor has closed. */
  callback: (result: { activity: CardiogymActivity }) => void;
  deleteEnabled?: boolean;
  deleteFunction?: () => void;
}

/** Edits a copy of one machine's row. Only "Done" insists on a duration; a press outside closes it as it is. */
export function CardiogymActivityEdit({ activity, callback, deleteEnabled, deleteFunction }: Props) {
  // Seeded from the prop once. A later activity does not reset it, so the caller has to remount
  // the editor for another row, as useCardiogym does with its key.
  const [row, setRow] = useState(activity);
  const [open, setOpen] = useState(true);
  // The updater form merges into the latest copy, so two changes in quick succession do not undo
  // each other.
  const update = (fields: Partial<CardiogymActivity>) => setRow((held) => ({ ...held, ...fields }));
  // Taken from the prop and not from the copy, so edits cannot shift the key under which the
  // duration is read and saved.
  const key = durationKeyOf(activity);

  // The answer may come after the member has chosen a time, so a duration already held wins.
  // Returning held itself also keeps its identity, by which useCardiogym tells an untouched row
  // from an edited one.
  useEffect(() => {
    void getDurationForExercise(key).then((duration) =>
      setRow((held) => (held.duration ? held : { ...held, duration })),
    );
  }, [key]);

  // Remembers the time at once and not at closing, so it stays remembered even if the row is
  // deleted afterwards.
  const setDuration = (duration: number) => {
    update({ duration });
    void saveDurationForExercise(duration, key);
  };

  return (
    <InlineLightbox
      label={row.activity}
      open={open}
      onDismiss={() => setOpen(false)}
      onClosed={() => callback({ activity: row })}
      style={styles.card}
    >
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <View style={styles.header}>
          <Text role="heading" variant="title" align="center">
            {row.activity}
          </Text>
          {deleteEnabled ? (
            <IconButton
              icon="bin"
              label={strings('delete')}
              size={22}
              color={brand.colors.light_text}
              onPress={deleteFunction}
              style={styles.delete}
            />
          ) : null}
        </View>
        <ValueRow
          icon="duration"
          label={strings('home.time')}
          value={row.duration ? clockText(row.duration) : undefined}
          unset={clockText(0)}
          onPress={() => askDuration(row.duration ?? 0, setDuration)}
        />
        <DistanceRow value={row.distance} onChange={(distance) => update({ distance })} />
        <WholeNumberRow
          icon="level"
          label={strings('home.level')}
          value={row.level}
          onChange={(level) => update({ level })}
        />
        <CaloriesRow value={row.kcal} onChange={(kcal) => update({ kcal })} />
        <IntensityRow value={row.intensity} onChange={(intensity) => update({ intensity })} />
        <GradientButton
          text={strings('done')}
          size="large"
          colorPreset="primary"
          onPress={() => (row.duration ? setOpen(false) : warnOfNoDuration('time_missing'))}
          style={styles.done}
        />
      </ScrollView>
    </InlineLightbox>
  );
}

const styles = StyleSheet.create({
  card: { padding: 0 },
  content: { gap: 8, padding: 16 },
  header: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 44 },
  delete: { position: 'absolute', top: 0, right: 0 },
  done: { marginTop: 10 },
});
