/*
 * Gives Morvanta's few Swedish texts, among them its own name as the gym tab's title and a
 * learning activity as the activity button.
 */
import type { Override } from '@/i18n/types';

/**
 * `no_comments` sits at the top level, not in a section, and would be a different key if moved
 * into one.
 */
export const override = {
  tabbar: {
    gym_title: 'Morvanta',
  },
  home: {
    button_activity: 'Läraktivitet',
  },
  gym: {
    news_title: 'Nyheter',
    no_news: 'Här kommer Morvanta att publicera nyheter.',
  },
  log_activity: {
    activity_title_hint: 'Skriv en titel',
  },
  shop: {
    goto_training: 'Min butik',
  },
  no_comments: 'Inga kommentarer',
} satisfies Override;
