/*
 * Builds the workout that logging starts from once an activity type is chosen, with zero amounts
 * and normal intensity.
 */
import type { ActivityType } from '@/api/logging/catalogueRecords';
import { heroImageUrl } from '@/api/logging/iconAddresses';
import type { CardiogymActivity, WorkoutStatus } from '@/api/workouts/records';
import { type Day, today } from '@/lib/days';
import type { CurrentWorkout } from '@/store/logging/state';

export const freshCardiogymRow = ({ id, name }: ActivityType): CardiogymActivity => ({
  activity_id: id,
  activity: name,
  duration: 0,
  intensity: 'normal',
});

/**
 * An empty date counts as none and becomes today. A cardiogym type begins with one machine row,
 * made from the type itself; other types begin with none.
 */
export const freshWorkout = (type: ActivityType, status: WorkoutStatus, date?: Day): CurrentWorkout => ({
  type: type.type,
  activity: type.name,
  activity_id: type.id,
  distance: 0,
  duration: 0,
  date: date || today(),
  intensity: 'normal',
  cardiogym_activities: type.type === 'cardiogym' ? [freshCardiogymRow(type)] : [],
  workout_order: [],
  status,
  header_url: heroImageUrl(type.icon_id),
});
