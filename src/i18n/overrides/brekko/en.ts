/*
 * Holds the English texts that Brekko words its own way, together with the brekko_id group for
 * connecting an account.
 */
import type { Override } from '@/i18n/types';

/**
 * The tab name "My Health" is repeated inside weight_info and program_purchased, so renaming the
 * tab means changing those sentences too. The deadline in connect_description is plain text as
 * well and nothing here enforces it. satisfies checks the shape yet keeps the exact keys in the
 * type.
 */
export const override = {
  tabbar: {
    gym_title: 'Info',
    my_training_title: 'My Health',
    store_title: 'Online',
  },
  home: {
    training_title: 'My Health',
    account: {
      weight_info: 'Weight is logged by tapping the + button on "My Health" tab.',
    },
  },
  gym: {
    news_title: 'News',
    no_news: 'Here you will find our news',
  },
  shop: {
    program_purchased: 'Tap "My Health" to see all your upcoming activities from this plan.',
  },
  onboarding: {
    about_you_body: '',
  },
  brekko_id: {
    connect_title: "We're upgrading! One login for all our platforms.",
    connect_description:
      'With Brekko ID you use the same login in the app, on the web and at the gym. Connect your account by 31 ' +
      'December to keep using the app with all your training history.',
    connect_italics: 'Once your account is connected, you can also book your classes right here in the app.',
    connect: 'Connect',
    contact_us: 'Contact us',
    web_title: 'Brekko ID',
    web_done_title: 'All done!',
    web_done_text: 'Your account in this app is connected to Brekko ID',
    error: 'Failed',
  },
} satisfies Override;
