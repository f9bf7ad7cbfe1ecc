/*
 * Gives Kovanta's Swedish wording, which presents the store as Träning and names the coach and the
 * edition in the home, introduction and chat texts.
 */
import type { Override } from '@/i18n/types';

/**
 * The tab name Träning is repeated in `goto_shop`, `to_the_store` and `no_coach`, so these change
 * together. The `getting_started` description speaks of a film above it and of Kunskap, so it
 * depends on that screen's layout and on a label that is not set here.
 */
export const override = {
  tabbar: {
    store_title: 'Träning',
  },
  onboarding: {
    first: '',
    second: '',
  },
  shop: {
    product_type: {
      course: 'Kurser',
    },
    search_result_type: {
      courses: 'Kurser',
    },
    goto_shop: 'Gå till Träning',
  },
  challenges: {
    to_the_store: 'Till Träning',
  },
  home: {
    tab_types: {
      courses: 'Kurser',
    },
    title: 'Kovanta',
    no_coach: 'Du har ingen coachning just nu. Under Träning hittar du program och coacher.',
    welcome: 'Välkommen! Så här kommer du igång',
    no_hub_knowledge: 'Här samlas artiklar och filmer från din Kovanta-coach.',
    active_program: {
      chat: 'Fråga coachen',
    },
  },
  getting_started: {
    title: 'Kom igång',
    description:
      'Välkommen till Kovanta! Titta på filmen ovan för att se hur appen fungerar. Under Kunskap hittar du fler tips ' +
      'och råd.',
  },
  chat: {
    permission_alert_title: 'Missa inte coachens svar',
    permission_alert_question: 'Vill du få en notis när din Kovanta-coach svarar?',
    settings: 'Tillåt notiser',
  },
} satisfies Override;
