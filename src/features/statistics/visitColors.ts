import { brand } from '@/config/style';

const { white, dark_background, statistics } = brand.colors;

/** For check-ins: classes, workouts at the gym, and those with a trainer. */
export const visitColors = [
  { fill: statistics.classes, inside: white },
  { fill: statistics.gym_workouts, inside: dark_background },
  { fill: statistics.pt_workouts, inside: white },
];
