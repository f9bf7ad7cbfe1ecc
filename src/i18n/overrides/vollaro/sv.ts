/*
 * Gives the Swedish wording for the same edition and the same keys as the English file beside it,
 * so a key added to one usually needs its counterpart here. Without one, the Swedish base text
 * wins over the English override.
 */
import type { Override } from '@/i18n/types';

/**
 * rank_info quotes the tab "Min träning", whose title is not set in this object, so a new title
 * there must be carried over by hand. The same goes for "Aktiviteter" in the home texts, which
 * repeats store_title.
 */
export const override = {
  tabbar: {
    gym_title: 'Anläggning',
    store_title: 'Aktiviteter',
  },
  home: {
    no_coach: 'Du har ingen coachning just nu. Under Aktiviteter hittar du program och coacher.',
    no_hub_workouts: 'Inga pass här än. Spara ett pass som mall eller hitta ett under Aktiviteter.',
    no_hub_store_workouts: 'Här visas passen som du hämtar under Aktiviteter.',
    button_exercise: 'Övrig träning',
    button_padelworkout: 'Padel – träning',
    button_padelcompetition: 'Padel – matchspel',
    button_rank: 'Ranking',
    book_title: 'Boka bana',
    rank_notation_title: 'Ranking',
  },
  gym: {
    news_title: 'Nyheter från min anläggning',
    no_news: 'Här visas nyheter från din anläggning.',
  },
  shop: {
    store_name: 'Aktiviteter',
    goto_shop: 'Till Aktiviteter',
    product_type: {
      ptonline: 'Digital coach',
      knowledge: 'Så gör du',
    },
  },
  challenges: {
    to_the_store: 'Till Aktiviteter',
  },
  rank: {
    edit_rank: 'Ange din uppskattade ranking',
    rank_description:
      'Padelspelare uppskattar sin egen nivå på en skala från 1 (nybörjare) till 10 (proffs). Din ranking gör det ' +
      'lättare att hitta jämna matcher.',
    adjust_rank: 'Justera din ranking (1–10)',
    read_more: 'Läs mer om rankingsystemet',
    save_ranks: 'Spara ranking',
    rank_info: 'Du ändrar din ranking med plusknappen på fliken ”Min träning”.',
  },
} satisfies Override;
