/*
 * Rewords the English texts for an edition built around a facility with padel courts, where the
 * store is called Activities and players have a rank. An English override can also show up in
 * other languages, filling in where they have no text for a key.
 */
import type { Override } from '@/i18n/types';

/**
 * "Activities" is repeated inside whole sentences, so renaming the store means changing them along
 * with store_title and store_name. The scale 1 to 10 is written out in both rank_description and
 * adjust_rank.
 */
export const override = {
  tabbar: {
    gym_title: 'Facility',
    store_title: 'Activities',
  },
  home: {
    no_coach: 'You have no coaching right now. Find programs and coaches under Activities.',
    no_hub_workouts: 'No workouts here yet. Save a workout as a template, or find one under Activities.',
    no_hub_store_workouts: 'Workouts that you get under Activities will show up here.',
    button_exercise: 'Other exercises',
    button_padelworkout: 'Padel - training',
    button_padelcompetition: 'Padel - match play',
    button_rank: 'Rank',
    book_title: 'Book court',
    rank_notation_title: 'Rank',
  },
  gym: {
    news_title: 'News from my facility',
    no_news: 'News from your facility will appear here.',
  },
  shop: {
    store_name: 'Activities',
    goto_shop: 'Go to Activities',
    product_type: {
      ptonline: 'Digital coach',
      knowledge: 'How to',
    },
  },
  challenges: {
    to_the_store: 'Go to Activities',
  },
  rank: {
    edit_rank: 'Enter your estimated rank',
    rank_description:
      'Padel players estimate their own level on a scale from 1 (beginner) to 10 (professional). Your rank makes it ' +
      'easier to find even matches.',
    adjust_rank: 'Adjust your rank (1-10)',
    read_more: 'Read more about the ranking system',
    save_ranks: 'Save rank',
    rank_info: 'You change your rank with the + button on the "My training" tab.',
  },
} satisfies Override;
