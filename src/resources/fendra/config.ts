/*
 * Sets fendra's tabs and statistics; kelstad's config spreads this one, so changes here reach it
 * too.
 */
import { device } from '@/platform/device';
import { type EditionConfig, tab } from '../__base/config';

/**
 * The limit is 2,147,483,648 bytes, itself included. An unknown size (`null`) counts as enough
 * memory, so `lazy` is then false.
 */
const hasLittleMemory = device.totalMemory !== null && device.totalMemory <= 2 * 1024 ** 3;

export const fendra: EditionConfig = {
  config: {
    tabs: [
      tab('fendrahome'),
      tab('fendrastore', { lazy: hasLittleMemory }),
      tab('fendrabookings'),
      tab('fendragamification'),
      tab('fendramytraining'),
      tab('notifications'),
    ],
    showStaticTutorial: false,
    legacyFacebookLogin: false,
    legacyFacebookSignup: false,
  },
  statisticsConfig: {
    items: [
      'zezo_streaks',
      'check_ins',
      'minutes_trained',
      'workouts',
      'weight_lifted&distance',
      'top_activities',
      'steps',
      'form',
      'weight',
      'measurements',
    ],
    hidden: [],
  },
};
