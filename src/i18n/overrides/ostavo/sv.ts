/*
 * Gives Ostavo's Swedish wording: the store becomes "Pass & inspiration", the home tab becomes
 * news, and the `ostavo` section has the same keys as in English.
 */
import type { Override } from '@/i18n/types';

/**
 * Mind the shift in terms: a `course` is shown as "Pass", while a `workout` product is
 * "Extrapass". `product_type.course` and `tab_types.courses` must agree, as must the two places
 * that say "Extrapass". The store's name also recurs in `goto_shop`, `to_the_store` and the three
 * hints under `home`.
 */
export const override = {
  tabbar: {
    home_title: 'Nyheter',
    store_title: 'Pass & inspiration',
  },
  shop: {
    store_name: 'Pass & inspiration',
    goto_shop: 'Till Pass & inspiration',
    goto_training: 'Till träningen',
    product_type: {
      workout: 'Extrapass',
      course: 'Pass',
      knowledge: 'Mat & inspiration',
    },
    product_types: {
      workout: {
        title: 'Extrapass',
      },
    },
  },
  home: {
    no_coach: 'Du har ingen coachning just nu. Under Pass & inspiration hittar du program och coacher.',
    no_hub_workouts: 'Inga pass här än. Spara ett pass som mall eller hitta ett under Pass & inspiration.',
    no_hub_store_workouts: 'Här visas passen som du hämtar under Pass & inspiration.',
    tab_types: {
      courses: 'Pass',
      knowledge: 'Mat & inspiration',
    },
  },
  challenges: {
    to_the_store: 'Till Pass & inspiration',
  },
  gym: {
    news_title: 'Nyheter',
  },
  ostavo: {
    not_subscriber_title: 'Inte tillgängligt',
    not_subscriber_text: 'Den här funktionen är bara tillgänglig för dig som prenumererar på en produkt.',
    recipes: 'Recept',
    no_messages: 'Du har inga meddelanden än.\nStarta en konversation från en annan användares profilsida.',
  },
} satisfies Override;
