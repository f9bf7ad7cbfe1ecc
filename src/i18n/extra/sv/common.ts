/*
 * Swedish texts shared by several areas, such as errors, home, onboarding and workout, exported as
 * base.
 */
import type { base as english } from '../en/common';

/**
 * The two code_failed texts call for different wording: a missing code may be a typing error, so
 * the member is told to check it, while an expired one is used up or out of date and typing it
 * again will not help. The description under getting_started refers to a video above it and to a
 * section called "Kunskap", so it depends on both.
 */
export const base: typeof english = {
  no_comments: 'Inga kommentarer än',
  errors: {
    title: 'Hoppsan!',
    5049: 'Du behöver ett aktivt medlemskap för att logga in.',
  },
  getting_started: {
    title: 'Kom igång',
    description: 'Välkommen! Börja med videon ovan. Under Kunskap finns mer att läsa och titta på.',
  },
  home: {
    title: 'Välkommen!',
    welcome: 'Tryck här för att komma igång',
    say_hello: 'Säg hej!\nKonversationen är privat.',
    account: {
      errors: {
        weight_digits: 'Använd bara siffror.',
      },
    },
    errors: {
      upload_profile_picture: 'Det gick inte att ladda upp profilbilden.',
    },
    product_type: {
      image: 'Bild',
      torvaneapp_notation: 'Aktivitet',
    },
    profile: {
      code_failed_missing: 'Koden finns inte. Kontrollera att du har skrivit rätt.',
      code_failed_expired: 'Koden är redan använd eller gäller inte längre.',
    },
  },
  onboarding: {
    placeholders: {
      gender: 'Kön',
    },
  },
  vdl: {
    booking: {
      leave_queue: 'Lämna kön',
    },
  },
  workout: {
    activity_reps: 'Antal',
    feeling: 'Känsla',
    engagement: 'Engagemang',
  },
};
