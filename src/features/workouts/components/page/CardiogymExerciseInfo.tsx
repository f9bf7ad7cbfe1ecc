import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';
import type { CardiogymActivity } from '@/api/workouts/records';
import { Card } from '@/ui/layout/Card';
import { cardiogymValues, secondsOf } from '../../workoutPage';
import { CardioMachine } from '../CardioMachine';

dayjs.extend(relativeTime);

export function CardiogymExerciseInfo(row: CardiogymActivity) {
  return (
    <Card padded={false}>
      <CardioMachine
        name={row.activity}
        length={dayjs(secondsOf(row) * 1000).from(dayjs(0), true)}
        figures={cardiogymValues(row)}
        comment={row.comment}
      />
    </Card>
  );
}
