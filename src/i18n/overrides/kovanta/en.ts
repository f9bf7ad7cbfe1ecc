import type { Override } from '@/i18n/types';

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
  },
  home: {
    active_program: {
      chat: 'Ask the coach',
    },
  },
} satisfies Override;
