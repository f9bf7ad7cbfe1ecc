/*
 * Gives Olvika's Swedish wording, which presents the store as Inspiration.
 */
import type { Override } from '@/i18n/types';

/**
 * Every text here contains that name, so renaming the tab means going through them all, including
 * the two hints under `home`.
 */
export const override = {
  tabbar: {
    store_title: 'Inspiration',
  },
  home: {
    no_coach: 'Du har ingen coachning just nu. Under Inspiration hittar du program och coacher.',
    no_hub_workouts: 'Här finns inga pass än. Under Inspiration hittar du pass att prova.',
  },
  shop: {
    store_name: 'Inspiration',
    goto_shop: 'Till Inspiration',
    goto_training: 'Till Inspiration',
  },
  challenges: {
    to_the_store: 'Till Inspiration',
  },
} satisfies Override;
