/*
 * Finnish texts nested by area, from errors and home to shop, statistics and workout. Their key
 * paths carry the meaning, so an entry must stay in its group to be found under the same path.
 */
import type { base as english } from '../en/base';

/**
 * The English model here is an empty object, so the compiler compares none of these keys with it:
 * a renamed or misspelled key gives no error and has to be checked by hand.
 */
export const base: typeof english = {
  no_comments: 'Ei vielä kommentteja',
  errors: {
    title: 'Hups!',
    5049: 'Kirjautumiseen tarvitaan voimassa oleva jäsenyys.',
  },
  gamification: {
    badge: 'Merkki',
    mission_part_complete_title: 'Suoritit osan haasteesta {{mission}}!',
  },
  getting_started: {
    title: 'Näin pääset alkuun',
    description: 'Tervetuloa! Katso ensin yllä oleva video. Lisää luettavaa ja katsottavaa löydät Tieto-osiosta.',
  },
  home: {
    title: 'Tervetuloa!',
    welcome: 'Aloita napauttamalla tästä',
    account: {
      errors: {
        weight_digits: 'Käytä vain numeroita.',
      },
    },
    errors: {
      upload_profile_picture: 'Profiilikuvan lataaminen epäonnistui.',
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
  shop: {
    product_type: {
      task: 'Tehtävät',
    },
  },
  statistics: {
    current_streaks: 'Nykyiset putket',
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
