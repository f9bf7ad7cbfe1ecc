/*
 * Shows one cardio gym activity as a card, with its length in words and its figures worked out by
 * the page's shared helpers.
 */
import type { CardiogymActivity } from '@/api/workouts/records';
import { lengthInWords } from '@/features/common/lengthInWords';
import { Card } from '@/ui/layout/Card';
import { cardiogymValues, secondsOf } from '../../workoutPage';
import { CardioMachine } from '../CardioMachine';

/**
 * The record itself is the props object, so callers spread a row and can override single fields of
 * it.
 */
export function CardiogymExerciseInfo(row: CardiogymActivity) {
  return (
    <Card padded={false}>
      <CardioMachine
        name={row.activity}
        length={lengthInWords(secondsOf(row))}
        figures={cardiogymValues(row)}
        comment={row.comment}
      />
    </Card>
  );
}
