/*
 * Croatian diary texts for comments, figures, pictures and rankings.
 */
import type { Whole } from '@/i18n/types';
import type { diary as english } from '../en/diary';

/**
 * The abbreviation "s" fits any number of seconds, whereas the full Croatian word would change its
 * ending with the count.
 */
export const diary: Whole<typeof english> = {
  task_comment: 'Ovdje napiši komentar...',
  all_figures: 'Prikaži sve vrijednosti',
  fewer_figures: 'Prikaži manje vrijednosti',
  unread_message: 'Nepročitana poruka',
  picture_x: 'Slika {{number}}',
  route_map: 'Karta rute',
  x_steps: { one: '{{count}} korak', few: '{{count}} koraka', other: '{{count}} koraka' },
  seconds: 's',
  ranking: 'Rang: {{rank}}',
  current_ranking: 'Trenutačni rang',
};
