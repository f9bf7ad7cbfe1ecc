/*
 * Croatian texts that table.ts spreads into the root of its object, so groups such as errors and
 * home become top-level keys there.
 */
import type { base as english } from '../en/common';

/**
 * The numeric key 5049 is stored as the string "5049", so a lookup by number or by string finds
 * the same text. Under product_type both words are accusative, though it shows only in "Sliku";
 * "Aktivnost" looks the same in the nominative.
 */
export const base: typeof english = {
  no_comments: 'Još nema komentara',
  errors: {
    title: 'Ups!',
    5049: 'Za prijavu ti je potrebno aktivno članstvo.',
  },
  getting_started: {
    title: 'Prvi koraci',
    description: 'Dobro došli! Za početak pogledaj video iznad, a više sadržaja pronađi u odjeljku Znanje.',
  },
  home: {
    title: 'Dobro došli!',
    welcome: 'Dodirni ovdje za početak',
    say_hello: 'Reci bok!\nRazgovor je privatan.',
    account: {
      errors: {
        weight_digits: 'Upiši samo brojke.',
      },
    },
    errors: {
      upload_profile_picture: 'Prijenos profilne slike nije uspio.',
    },
    product_type: {
      image: 'Sliku',
      torvaneapp_notation: 'Aktivnost',
    },
    profile: {
      code_failed_missing: 'Taj kod ne postoji. Provjeri je li točno upisan.',
      code_failed_expired: 'Kod je već iskorišten ili više ne vrijedi.',
    },
  },
  onboarding: {
    placeholders: {
      gender: 'Spol',
    },
  },
  vdl: {
    booking: {
      leave_queue: 'Napusti listu čekanja',
    },
  },
  workout: {
    activity_reps: 'Količina',
    feeling: 'Osjećaj',
    engagement: 'Angažman',
  },
};
