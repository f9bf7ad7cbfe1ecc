/*
 * Danish texts for several areas, such as sign-in errors, the home page, onboarding and workouts.
 * The nesting is part of each key and has to mirror the English table.
 */
import type { base as english } from '../en/common';

/**
 * The numeric key becomes the string "5049", so its text is found under `errors.5049`. The `\n` in
 * `say_hello` starts a new line and is no part of the wording.
 */
export const base: typeof english = {
  no_comments: 'Ingen kommentarer endnu',
  errors: {
    title: 'Hovsa!',
    5049: 'Du skal have et aktivt medlemskab for at logge ind.',
  },
  getting_started: {
    title: 'Kom godt i gang',
    description: 'Velkommen! Start med videoen ovenfor. Under Viden finder du mere at læse og se.',
  },
  home: {
    title: 'Velkommen!',
    welcome: 'Tryk her for at komme i gang',
    say_hello: 'Sig hej!\nSamtalen er privat.',
    account: {
      errors: {
        weight_digits: 'Brug kun tal.',
      },
    },
    errors: {
      upload_profile_picture: 'Profilbilledet kunne ikke uploades.',
    },
    product_type: {
      image: 'Billede',
      torvaneapp_notation: 'Aktivitet',
    },
    profile: {
      code_failed_missing: 'Koden findes ikke. Tjek, at du har skrevet den rigtigt.',
      code_failed_expired: 'Koden er allerede brugt eller gælder ikke længere.',
    },
  },
  onboarding: {
    placeholders: {
      gender: 'Køn',
    },
  },
  vdl: {
    booking: {
      leave_queue: 'Forlad ventelisten',
    },
  },
  workout: {
    activity_reps: 'Antal',
    feeling: 'Følelse',
    engagement: 'Engagement',
  },
};
