/*
 * Gives Marvo's English wording, in which the store is a place to work out and a member belongs to
 * a center. Most entries are fixed text, while the support section takes its address and mailbox
 * from the settings. Those two values are read when the module is first evaluated, so a later
 * change to the settings would not reach this object. The texts lean on one another, since several
 * messages send the user to a tab by its label.
 */
import { settings } from '@/config/settings';
import type { Override } from '@/i18n/types';

/**
 * "Workout" is both `store_title` and `store_name`, and is named again in `to_the_store` and
 * `no_hub_store_workouts`; "My log" is quoted in `program_purchased`. Change each name in all its
 * places, or a message will point to a tab the user cannot find. The keys under `errors` are
 * numeric codes, which JavaScript stores as the strings "12" and "2044", so looking them up by
 * number or by string finds the same text. `login_message` speaks of the app account and
 * `login_message_brp` of the booking details, so the two are not interchangeable.
 */
export const override = {
  tabbar: {
    gym_title: 'Home',
    my_training_title: 'My log',
    store_title: 'Workout',
  },
  start: {
    sign_up_code_info: 'To create an account you need to use the code given to you by your center',
    errors: {
      12: 'We cannot find any user with the provided e-mail',
      2044: 'This code is not valid for this association. Contact your center for help with the code',
    },
    already_member: 'Member at Marvo',
    not_member: 'Not a member',
    choose_association: 'Choose center',
    member_title: 'Select center',
    no_member_title: "Doesn't have a center",
    no_member: "I'm not a member?",
    login_message: 'Log in with your app account.\nFirst time here? Create an account below.',
    login_message_brp: 'Log in with your booking details.\nForgotten them? Ask your center.',
    no_member_login: 'Log in with your e-mail and password.',
    new_member: 'New user?',
    new_member_create_account: 'Create an account and start using the app',
    no_member_create_account: 'Create an account and work out with us wherever you are.',
  },
  shop: {
    empty_store: 'No products to show',
    product_type: {
      course: 'Course & Challenges',
    },
    store_name: 'Workout',
    purchased_product: 'Activated',
    program_purchased: 'Tap "My log" to see all your upcoming activities from this plan.',
  },
  empty_courses:
    'Right now there are no courses or challenges available. But don’t worry, there will be something here soon.',
  gym: {
    news_title: 'News',
  },
  log_activity: {
    create_template_title: 'Create template',
    save_as_favorite_explanation:
      'You will find a favorite template under "my templates", where you can perform or plan it whenever you like.',
    template_save_failed: 'Failed to save the template.',
  },
  challenges: {
    to_the_store: 'Go to Workout',
  },
  home: {
    no_hub_workouts: 'Here you will find your own created templates',
    no_hub_store_workouts: 'Workouts that you get under Workout will show up here.',
    settings: {
      promoCodeDescription: 'Here you enter codes to access services and content',
    },
    active_program: {
      add_on: {
        knowledge: 'Inspiration',
      },
    },
    tab_types: {
      courses: 'Course & Challenges',
    },
    button_rest: 'Rest',
  },
  support: {
    center: 'Questions about your membership or center',
    contact: 'Contact your center',
    center_support_url: settings.centerSupportUrl,
    content: 'Questions about the content',
    content_mail: settings.contentEmail,
    technical: 'Technical support',
    mail: 'Email us your question',
  },
  menu: {
    booking: 'Book workouts (Marvo booking app)',
    receipt_description:
      "Only purchases made in the app and in Marvo's web shop are listed here.\n" +
      'Memberships at a center are not included.',
  },
  booking: {
    failed_to_open_title: 'Install Marvo booking app',
    failed_to_open_desc: 'You have to install the Marvo booking app to be able to book a class.',
    cancel: 'Cancel',
    install: 'Install',
  },
} satisfies Override;
