import { brand } from '@/config/style';

const { white, dark_background, statistics } = brand.colors;

/** For check-ins: classes, workouts at the gym, and those with a trainer. */
export const visitColors = [
  { kind: 'classes', fill: statistics.classes, inside: white },
  { kind: 'gym_workouts', fill: statistics.gym_workouts, inside: dark_background },
  { kind: 'pt_workouts', fill: statistics.pt_workouts, inside: white },
];
