/*
 * German texts for general use, nested by area, such as errors, home, onboarding and workout. The
 * nesting is part of the key path, so moving an entry changes how it is found.
 */
import type { base as english } from '../en/common';

/**
 * The type follows the English table at every depth, so a key left out of an inner group also
 * fails to compile. The key 5049 is a property named "5049", and the \n in say_hello is a real
 * line break.
 */
export const base: typeof english = {
  no_comments: 'Noch keine Kommentare',
  errors: {
    title: 'Hoppla!',
    5049: 'Zum Anmelden brauchst du eine aktive Mitgliedschaft.',
  },
  getting_started: {
    title: 'Erste Schritte',
    description: 'Willkommen! Sieh dir zuerst das Video oben an. Unter Wissen findest du mehr zum Lesen und Anschauen.',
  },
  home: {
    title: 'Willkommen!',
    welcome: 'Tippe hier, um loszulegen',
    say_hello: 'Sag Hallo!\nDie Unterhaltung ist privat.',
    account: {
      errors: {
        weight_digits: 'Bitte nur Ziffern eingeben.',
      },
    },
    errors: {
      upload_profile_picture: 'Das Profilbild konnte nicht hochgeladen werden.',
    },
    product_type: {
      image: 'Bild',
      torvaneapp_notation: 'Aktivität',
    },
    profile: {
      code_failed_missing: 'Diesen Code gibt es nicht. Bitte prüfe deine Eingabe.',
      code_failed_expired: 'Der Code wurde bereits eingelöst oder ist nicht mehr gültig.',
    },
  },
  onboarding: {
    placeholders: {
      gender: 'Geschlecht',
    },
  },
  vdl: {
    booking: {
      leave_queue: 'Warteliste verlassen',
    },
  },
  workout: {
    activity_reps: 'Anzahl',
    feeling: 'Gefühl',
    engagement: 'Einsatz',
  },
};
