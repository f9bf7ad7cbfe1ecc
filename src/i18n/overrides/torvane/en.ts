/*
 * Gives Torvane's English wording, which calls a workout a session and a course a coached program,
 * and adds the texts of the LIFO® survey. The keys keep the general terms, so `perform_workout`
 * reads "Perform session" and `diet_plan` reads "Written guidance"; search by key, not by the
 * words on screen. The survey texts follow the user from choosing a country through the
 * instructions and the statements to sending the answers and seeing the result. Counted texts come
 * as a pair of forms, `one` and `other`, with `{{count}}` standing for the number.
 */
import type { Override } from '@/i18n/types';

/**
 * A count of 3 gives "3 sessions imported.", while the `one` form there spells the number out and
 * needs no placeholder. "Focus" in `program_purchased` must match `my_training_title`. In the
 * survey, each statement uses 4, 3, 2 and 1 once, which makes 10 points, so the 90 in `sum` equals
 * nine statements' worth. That figure is fixed text, as is the scale in the instructions, so a
 * change in scoring has to be made in both. The long instructions are joined with `+`, and the
 * space ending each piece keeps the words apart.
 */
export const override = {
  tabbar: {
    my_training_title: 'Focus',
    store_title: 'My channel',
  },
  home: {
    training_title: 'TorvaneApp',
    active_programs: 'Programs',
    x_workouts_imported: {
      one: 'One session imported.',
      other: '{{count}} sessions imported.',
    },
    account: {
      placeholders: {
        privacy: {
          training: 'Show my sessions',
        },
      },
    },
    tab_types: {
      workouts: 'Sessions',
      courses: 'Coached programs',
    },
    active_program: {
      workout_schedule: 'Schedule',
      nutrition: 'Document',
    },
  },
  workout: {
    perform_workout: 'Perform session',
    skip_workout: 'Skip session',
    finish_workout: 'Finish session',
    finish_workout_question: 'Save session?',
    about_workout: 'About session',
    save_workout: 'Save session',
    save_workout_question: 'Do you want to save this session?',
    workout_is_done: "You've completed the session!",
    rate_workout: 'What did you think about this session?',
    resume_alert: {
      title: 'This session is ongoing',
    },
  },
  shop: {
    storefront_tagline: 'Programs, sessions and coached programs.',
    relevant_programs: 'Best programs for you',
    relevant_courses: 'Best coached programs for you',
    relevant_workouts: 'Best sessions for you',
    latest_programs: 'Latest programs',
    latest_courses: 'Latest coached programs',
    latest_workouts: 'Latest sessions',
    program_info_workouts: { one: 'Session', other: 'Sessions' },
    x_workouts: { one: '{{count}} session', other: '{{count}} sessions' },
    diet_plan: 'Written guidance',
    product_type: {
      program: 'Program',
      workout: 'Sessions',
      course: 'Coached programs',
      ptonline: 'Coach Online',
    },
    search_result_type: {
      programs: 'Programs',
      workouts: 'Sessions',
      courses: 'Coached programs',
    },
    product_types: {
      workout: {
        title: 'Sessions',
      },
      program: {
        title: 'Programs',
      },
    },
    program_purchased: 'Tap "Focus" to see all your upcoming activities from this program.',
  },
  social: {
    workouts: 'Sessions',
  },
  error_catcher_text: 'Something went wrong. Press ok to reload the app.',
  onboarding: {
    about_you_header: 'Where are you located?',
    about_you_body: 'Please tell us where you are located.',
  },
  lifo: {
    lifo: 'LIFO®',
    description: 'The LIFO® method helps you understand your behavioural style and make the most of your strengths.',
    choose_country_header: 'Where are you located?',
    choose_country_text: 'To continue to the survey we need to know where you are located.',
    instructions_intro:
      'This survey describes your strengths and your style, both when things go well and when you are under stress or in a ' +
      'conflict. It is not a test, and there are no right or wrong answers. Think of one setting, such as your job or ' +
      'your team, and answer as you are there now, not as you would like to be.',
    instructions_tutorial_1:
      'Each statement has four possible endings. Give 4 to the ending that is most like you, then 3 and 2, and 1 to ' +
      'the ending that is least like you.',
    instructions_tutorial_2:
      'Use each number only once per statement, even when two endings feel equally close. Your first impression is ' +
      'usually the best guide.',
    instructions_start_button: 'Start survey',
    most: 'Most',
    least: 'Least',
    like_me: 'like me',
    prev: 'Previous',
    next: 'Next',
    send: 'Send',
    survey_error: 'Please check your answer',
    thanks: 'Thank you!',
    thanks_text: 'Your answers have been saved',
    see_result: 'See your result',
    something_went_wrong: 'Something went wrong',
    try_again: 'Please try again',
    go_back: 'Go back',
    result: 'LIFO® Survey Results',
    sg: 'Supporting Giving (Excellence)',
    ct: 'Controlling Taking (Action)',
    ch: 'Conserving Holding (Reason)',
    ad: 'Adapting Dealing (Harmony)',
    graph_top: 'People',
    graph_right: 'Activity',
    graph_bottom: 'Task',
    graph_left: 'Reflective',
    table_header_favorable: 'Favorable conditions: Preferred mix of traits and strengths',
    intention: 'Intention',
    behaviour: 'Behaviour',
    effect: 'Effect',
    sum: 'Sum=90',
  },
} satisfies Override;
