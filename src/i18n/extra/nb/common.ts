/*
 * Norwegian texts shared by several areas, such as errors, home, onboarding and workout, exported
 * as base.
 */
import type { base as english } from '../en/common';

/**
 * The name errors occurs at three depths: at the top, in home and in home.account. They are
 * separate groups, so a text moved between them is no longer found under its old path. The line
 * break in say_hello puts the privacy note on its own line.
 */
export const base: typeof english = {
  no_comments: 'Ingen kommentarer ennå',
  errors: {
    title: 'Oi sann!',
    5049: 'Du må ha et aktivt medlemskap for å logge inn.',
  },
  getting_started: {
    title: 'Kom i gang',
    description: 'Velkommen! Start med videoen over. Under Kunnskap finner du mer å lese og se på.',
  },
  home: {
    title: 'Velkommen!',
    welcome: 'Trykk her for å komme i gang',
    say_hello: 'Si hei!\nSamtalen er privat.',
    account: {
      errors: {
        weight_digits: 'Bruk bare tall.',
      },
    },
    errors: {
      upload_profile_picture: 'Kunne ikke laste opp profilbildet.',
    },
    product_type: {
      image: 'Bilde',
      torvaneapp_notation: 'Aktivitet',
    },
    profile: {
      code_failed_missing: 'Koden finnes ikke. Sjekk at du har skrevet riktig.',
      code_failed_expired: 'Koden er allerede brukt eller ikke lenger gyldig.',
    },
  },
  onboarding: {
    placeholders: {
      gender: 'Kjønn',
    },
  },
  vdl: {
    booking: {
      leave_queue: 'Forlat ventelisten',
    },
  },
  workout: {
    activity_reps: 'Antall',
    feeling: 'Følelse',
    engagement: 'Engasjement',
  },
};
