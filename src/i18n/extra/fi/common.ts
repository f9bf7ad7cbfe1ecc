/*
 * Finnish texts for general use, grouped by area such as errors, home, onboarding and workout. The
 * groups form the key path, so they must be nested just as in English.
 */
import type { base as english } from '../en/common';

/**
 * Unlike a table typed by an empty model, this one is checked at every depth: leaving out
 * say_hello inside home would not compile. The \n there splits greeting and privacy note into two
 * lines.
 */
export const base: typeof english = {
  no_comments: 'Ei vielä kommentteja',
  errors: {
    title: 'Hups!',
    5049: 'Kirjautumiseen tarvitaan voimassa oleva jäsenyys.',
  },
  getting_started: {
    title: 'Näin pääset alkuun',
    description: 'Tervetuloa! Katso ensin yllä oleva video. Lisää luettavaa ja katsottavaa löydät Tietopankista.',
  },
  home: {
    title: 'Tervetuloa!',
    welcome: 'Aloita napauttamalla tästä',
    say_hello: 'Sano moi!\nKeskustelu on yksityinen.',
    account: {
      errors: {
        weight_digits: 'Käytä vain numeroita.',
      },
    },
    errors: {
      upload_profile_picture: 'Profiilikuvan lähetys epäonnistui.',
    },
    product_type: {
      image: 'Kuva',
      torvaneapp_notation: 'Aktiviteetti',
    },
    profile: {
      code_failed_missing: 'Koodia ei löydy. Tarkista, että kirjoitit sen oikein.',
      code_failed_expired: 'Koodi on jo käytetty tai se ei ole enää voimassa.',
    },
  },
  onboarding: {
    placeholders: {
      gender: 'Sukupuoli',
    },
  },
  vdl: {
    booking: {
      leave_queue: 'Poistu jonosta',
    },
  },
  workout: {
    activity_reps: 'Määrä',
    feeling: 'Fiilis',
    engagement: 'Sitoutuminen',
  },
};
