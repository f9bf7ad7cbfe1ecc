import { useState } from 'react';
import type { ActivityType } from '@/api/logging/catalogueRecords';
import type { CardiogymActivity } from '@/api/workouts/records';
import { strings } from '@/i18n/strings';
import type { CurrentWorkout } from '@/store/logging/state';
import { splice } from '../../exerciseRows';
import { freshCardiogymRow } from '../../freshWorkout';
import { confirmDelete } from '../../prompts';
import { CardiogymActivityEdit } from './CardiogymActivityEdit';
import { CardiogymRows } from './CardiogymRows';

/** The two halves of a gym-cardio session: its rows, which go in the form, and the open row's editor, which goes over it. */
export function useCardiogym(workout: CurrentWorkout, onChange: (rows: CardiogymActivity[]) => void) {
  const rows = workout.cardiogym_activities ?? [];
  const [index, setIndex] = useState(rows.length === 1 ? 0 : -1);
  const edited = rows[index];

  const add = (type: ActivityType) => {
    onChange([...rows, freshCardiogymRow(type)]);
    setIndex(rows.length);
  };
  const closeWith = (...replacement: CardiogymActivity[]) => {
    // The editor of an only row opens by itself, and may just be closed.
    if (replacement[0] !== edited) onChange(splice(rows, index, 1, ...replacement));
    setIndex(-1);
  };

  const remove = async () => {
    if (await confirmDelete(strings('log_activity.delete_cardiogym_question'))) closeWith();
  };

  return {
    list: <CardiogymRows rows={rows} onOpen={setIndex} onAdd={add} />,
    editor: edited && (
      <CardiogymActivityEdit
        key={index}
        activity={edited}
        callback={({ activity }) => closeWith(activity)}
        deleteEnabled={rows.length > 1}
        deleteFunction={remove}
      />
    ),
  };
}
