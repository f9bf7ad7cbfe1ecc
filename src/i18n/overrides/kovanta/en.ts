/*
 * Gives Kovanta's English wording, built around a store tab called Training.
 */
import type { Override } from '@/i18n/types';

/**
 * Renaming the tab means changing `goto_shop`, `to_the_store` and `no_coach` too. "Courses" sits
 * under a singular key in `product_type` and plural keys elsewhere.
 */
export const override = {
  tabbar: {
    store_title: 'Training',
  },
  onboarding: {
    first: '',
    second: '',
  },
  shop: {
    product_type: {
      course: 'Courses',
    },
    search_result_type: {
      courses: 'Courses',
    },
    goto_shop: 'Go to Training',
  },
  challenges: {
    to_the_store: 'Go to Training',
  },
  home: {
    tab_types: {
      courses: 'Courses',
    },
    no_coach: 'You have no coaching right now. Find programs and coaches under Training.',
    active_program: {
      chat: 'Ask the coach',
    },
  },
} satisfies Override;
