/*
 * Croatian texts for challenges: start dates, members and who can see the workouts.
 */
import type { Whole } from '@/i18n/types';
import type { challenges as english } from '../en/challenges';

/**
 * The few form covers counts such as 2 to 4 and 22 to 24, but not 12 to 14: "3 člana", "13
 * članova". In the seen_by texts the b tags wrap the audience, which comes first in Croatian, so
 * the pair has to move with that word.
 */
export const challenges: Whole<typeof english> = {
  yours: 'Tvoji izazovi',
  not_achieved: 'Nije {{unit}}',
  my_position: 'Prikaži moju lokaciju',
  no_position: 'Tvoja se lokacija ne može pronaći. Provjeri u postavkama smije li je aplikacija koristiti.',
  starts_tomorrow: 'Počinje sutra',
  starts_in_x_days: {
    one: 'Počinje za {{count}} dan',
    few: 'Počinje za {{count}} dana',
    other: 'Počinje za {{count}} dana',
  },
  day_of_x_days: { one: '{{day}} od {{count}} dana', other: '{{day}} od {{count}} dana' },
  x_members: { one: '{{count}} član', few: '{{count}} člana', other: '{{count}} članova' },
  seen_by_none: '<b>Nitko</b> ne vidi tvoje treninge',
  seen_by_friends: '<b>Prijatelji</b> vide tvoje treninge',
  seen_by_all: '<b>Svi</b> vide tvoje treninge',
};
