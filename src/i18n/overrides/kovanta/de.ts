/*
 * Gives Kovanta's German wording, in which the store tab is called Training and the shop links and
 * coaching hint repeat that name.
 */
import type { Override } from '@/i18n/types';

export const override = {
  tabbar: {
    store_title: 'Training',
  },
  shop: {
    goto_shop: 'Zum Training',
  },
  challenges: {
    to_the_store: 'Zum Training',
  },
  home: {
    no_coach: 'Du hast gerade kein Coaching. Unter Training findest du Programme und Coaches.',
  },
} satisfies Override;
