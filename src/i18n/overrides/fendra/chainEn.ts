import type { Override } from '@/i18n/types';
import { findGymsLink } from './links';
import { questionnaire } from './questionnaire';

/** What Fendra and Kelstad both say, each under its own name. */
export const chainTexts = (chain: string) =>
  ({
    tabbar: {
      gym_title: 'News',
      store_title: 'Training',
      gamification_title: 'Activate',
    },
    boost_title: 'High Five',
    single_boost: 'High Five',
    multiple_boosts: 'High Fives',
    action_boost: 'High Five',
    notations: { boosts_x: 'High Fives ({{boosts}})' },
    feed: { no_boosts: 'No High Fives yet' },
    welcome: 'Welcome',
    whats_new: "What's new",
    checked_in: 'Checked in',
    my_membership: 'My membership',
    calendar: 'Calendar',
    no_planned_text: 'No planned workouts. Book your workout at your gym or start a new program.',
    function_not_available: 'Function not available',
    no_active_membership: 'You have no active membership',
    find_gyms_link: findGymsLink('se'),
    errors: {
      title: 'Whoops!',
      5049: 'You need an active membership to be able to log in to the app',
    },
    home: {
      training_title: 'Me',
      active_programs_title: 'Active training plans',
      no_hub_workouts:
        'Here you will find the workouts that you have saved as your favorites, bought or created yourself',
      no_hub_store_workouts:
        'Here you will find the workouts that you have saved as your favorites, bought or created yourself',
      no_coach: 'You do not have a Coach or PT attached to you now, get a PT or join a bootcamp to be coached.',
      sort_types: {
        store_workouts: `From ${chain}`,
      },
      x_have_boosted: {
        other: '{{count}} High Fives',
        four: 'and 1 more has given a High Five',
        mega: 'and {{count}} others have given a High Five',
      },
      settings: {
        privacy: 'Personal data policy',
        my_pages: 'My pages',
        find_gym: 'Find gym',
        my_training_profile: 'My training profile',
      },
      active_program: {
        coach: 'PT',
        new_application: 'Awaiting PT',
        new_application_title: 'The PT is reviewing your application',
        new_application_text:
          'The status shows here once the PT has reviewed your application, and you can ask questions in the chat.',
        denied_title: 'The PT could not help you',
        accepted_title: 'The PT has accepted your application. Click the pay button below to get started.',
        questions_title: 'Questions for your PT',
        questions_text: 'If you want to ask your PT anything, use the chat above.',
      },
    },
    log_activity: {
      add_in_block_button: 'Exercise',
      add_rest_button: 'Rest',
    },
    shop: {
      empty_store: 'No products to show',
      goto_shop: 'Go to Vestrio',
      goto_training: 'Go to Me',
      select_program_date: 'Start',
      send_workout: 'Send workout to',
      product_type: {
        ptonline: 'PT online',
      },
    },
    gym: {
      news_title: `News from ${chain}`,
      bookings: 'Book class',
    },
    social: {
      workout_feed: 'Workout feed',
    },
    challenges: {
      to_the_store: 'To training',
      challenges: 'Your challenges',
    },
    favorites: {
      title: 'Saved classes',
      delete: 'Remove saved class',
    },
    workout: {
      plan_workout: 'Plan',
      save_as_performed: 'Save',
    },
    gamification: {
      badge: 'Badge',
      ongoing_streak: 'Ongoing Streak',
    },
    start: {
      skip_button: 'Have a look',
      member_info: `Log in with your information linked to your ${chain} membership`,
      fields: {
        email_placeholder: ' E-mail/Member-ID',
      },
      errors: {
        5002: 'Wrong email/member-ID or password',
      },
      onboarding: questionnaire({
        no_answer: 'No answer',
        summary: 'Summary',
        questions: {
          WHAT: `What kind of training do you plan to do at ${chain}?`,
          WHY: 'What is the purpose of your training?',
          FREQUENCY: 'How often do you plan to train?',
          EXPERIENCE: 'How much experience do you have of training at a gym?',
        },
        options: {
          MOBILITY: 'Mobility training',
          CARDIO: 'Cardio',
          STRENGTH: 'Strength training',
          GROUP: 'Group activities',
          FOCUS: 'Specialized training for my sport',
          OTHER: 'Other',
          WEIGHT: 'To reach my ideal weight',
          SHAPE: 'To get a fitter-looking body',
          WELLBEING: 'To feel less stressed and have more energy',
          HEALTH: 'To stay healthy and prevent injuries',
          REHAB: 'To recover from an injury or illness',
          PERFORMANCE: 'To perform better in another sport',
          NONE: 'I have no specific goal',
          HIGH: 'Several times a week',
          WEEKLY: 'About once a week',
          MONTHLY: 'Once or twice a month',
          LOW: 'Now and then',
          BEGINNER: 'I seldom or never go to the gym and know little about exercises and equipment',
          INTERMEDIATE: 'I go to the gym now and then and know some exercises and equipment',
          EXPERIENCED: 'I go to the gym regularly and feel confident with exercises and equipment',
        },
      }),
    },
    onboarding: {
      first: 'We are happy that you want to develop your training with us!',
      middle: 'In the next few steps we will ask for some information about you.',
      second: "Let's go!",
      about_you_header: 'Tell us more about yourself!',
      about_you_body: 'We need this to calculate calories and BMI, but you can skip the step if you like.',
      personal_header: 'Make the app yours!',
      personal_body: 'A name and a picture make your profile personal and easier for friends to find.',
      push_title: 'Allow push notifications for a better experience!',
      push_description: 'Keep up with your bookings, your challenges, High Fives from friends and news from your gym.',
      done_title: 'Great, all done!',
      done_description: 'You are ready to start exploring the app!',
    },
    doorValidation: {
      title: 'Scan to open',
      qrtitle: 'View QR-code',
      description: 'Scan QR code to unlock door',
      validating: 'Validating your membership...',
      access_granted: 'Welcome in!',
      retry: 'Try again',
      errors: {
        incorrect_qr_code: 'The QR code is not valid, please use another!',
        no_gps_permission: 'You need to approve location services!',
        gps_disabled: 'GPS turned off, enable it to be able to open door',
        gps_permissions_revoked: 'Location services revoked',
        no_camera_access: 'The app does not have access to the camera',
        unable_start_settings: 'Failed to start settings',
        age_error: 'You need to be 15 years or older to enter this club without a supervisor',
      },
    },
  }) satisfies Override;
