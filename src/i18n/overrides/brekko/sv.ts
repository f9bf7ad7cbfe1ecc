/*
 * Holds Brekko's own Swedish wording, with the same keys as its English table, including the
 * brekko_id group for connecting an account.
 */
import type { Override } from '@/i18n/types';

/**
 * weight_info and program_purchased quote the tab name "Min hälsa", so they must follow any change
 * to my_training_title. The connection deadline is spelled out in connect_description and has to
 * be kept in step with the English text by hand.
 */
export const override = {
  tabbar: {
    gym_title: 'Info',
    my_training_title: 'Min hälsa',
    store_title: 'Online',
  },
  home: {
    training_title: 'Min hälsa',
    account: {
      weight_info: 'Du loggar din vikt med plusknappen på fliken ”Min hälsa”.',
    },
  },
  gym: {
    news_title: 'Nyheter',
    no_news: 'Här hittar du våra nyheter',
  },
  shop: {
    program_purchased: 'Tryck på ”Min hälsa” för att se alla kommande aktiviteter i programmet.',
  },
  onboarding: {
    about_you_body: '',
  },
  brekko_id: {
    connect_title: 'Vi uppgraderar! En inloggning till alla våra plattformar.',
    connect_description:
      'Med Brekko ID har du samma inloggning i appen, på webben och på gymmet. Koppla ditt konto senast den 31 ' +
      'december för att fortsätta använda appen med hela din träningshistorik.',
    connect_italics: 'När kontot är kopplat kan du också boka dina pass direkt här i appen.',
    connect: 'Koppla',
    contact_us: 'Kontakta oss',
    web_title: 'Brekko ID',
    web_done_title: 'Klart!',
    web_done_text: 'Ditt konto i appen är kopplat till Brekko ID',
    error: 'Misslyckades',
  },
} satisfies Override;
