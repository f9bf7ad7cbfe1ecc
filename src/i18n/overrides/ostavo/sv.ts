import type { Override } from '@/i18n/types';

export const override = {
  tabbar: {
    home_title: 'Nyheter',
    store_title: 'Pass & inspiration',
  },
  shop: {
    store_name: 'Pass & inspiration',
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
    no_chat_messages: 'Säg hej!\nKonversationen är privat.',
    tab_types: {
      courses: 'Pass',
      knowledge: 'Mat & inspiration',
    },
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
