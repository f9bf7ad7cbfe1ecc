/*
 * Provides the Croatian wording for the first-run flow, from the welcome through profile details,
 * notification permission and account linking to training preferences. The preference groups pair
 * a question with a short instruction, and goals, interests and equipment add a heading and an
 * empty-state line for the user's picks. Texts address the user informally in the singular, and
 * new strings should keep that tone.
 */
import type { Section } from '@/i18n/types';

/**
 * The steps text needs both markers: step 2 and steps 7 give "Korak 2 od 7". The length keys mean
 * body height, as "Visina (cm)" shows, and the labels fix the units to kg and cm. Two similar keys
 * differ: locations_* is about linking a booking account, while location asks where the user likes
 * to train. Inner names vary too: goals uses header and body, where interests and equipment use
 * heading and paragraph, so a lookup can't be copied from one group to another. ITM in
 * about_you_body is the Croatian term for BMI.
 */
export const onboarding: Section<'onboarding'> = {
  welcome: 'Dobro došli!',
  first: 'Drago nam je što si s nama na ovom putu!',
  middle: 'Nekoliko kratkih pitanja pomoći će nam prilagoditi aplikaciju tebi i tvom treningu.',
  second: 'Samo naprijed!',
  code_title: 'Imaš li kod?',
  code_description: 'Ako imaš kod, aktiviraj ga ovdje.',
  code_activated: 'Aktivirani kodovi',
  about_you_header: 'Reci nam nešto o sebi.',
  about_you_body: 'Iz visine i težine računamo tvoj ITM i potrošene kalorije.',
  personal_header: 'Prilagodi aplikaciju sebi',
  personal_body: 'Dodaj ime i sliku kako bi te prijatelji mogli pronaći.',
  add_profile_image: 'Dodaj sliku',
  push_title: 'Zašto dopustiti obavijesti?',
  push_description:
    'Javit ćemo ti kad prijatelj podrži ili komentira tvoj trening.\n\n' +
    'Odmah ćeš saznati i kad ti piše trener ili se nešto dogodi u tvojim grupama i izazovima.\n\n' +
    'Obavijesti možeš isključiti kad god želiš u postavkama telefona.',
  allow: 'Dopusti obavijesti',
  skip: 'Preskoči',
  locations_title: 'Poveži',
  locations_description:
    'Poveži račun e-poštom i lozinkom koje koristiš u našoj aplikaciji za rezervacije i tvoji će se treninzi ' +
    'bilježiti automatski.\n\n' +
    'Na recepciji će ti rado pomoći. Račun možeš povezati i kasnije u svom profilu.',
  done_title: 'Sve je gotovo!',
  done_description: 'Sada možeš početi istraživati aplikaciju.',
  complete: 'Završi',
  steps: 'Korak {{step}} od {{steps}}',
  placeholders: {
    birth_date: 'Datum rođenja',
    weight: 'Težina (kg)',
    length: 'Visina (cm)',
    firstName: 'Ime',
    lastName: 'Prezime',
  },
  save_button: {
    next: 'Dalje',
    saving: 'Spremanje...',
    save: 'Spremi',
  },
  errors: {
    weight_digits: 'Težina mora biti broj.',
    length_digits: 'Visina mora biti broj.',
  },
  location: {
    heading: 'Gdje voliš vježbati?',
    paragraph: 'Odaberi jedno ili više mjesta',
    home: 'Kod kuće',
    outside: 'Na otvorenom',
    gym: 'U teretani',
  },
  goals: {
    header: 'Koji su tvoji ciljevi?',
    body: 'Odaberi ciljeve koji su ti najvažniji.',
    top_three: {
      header: 'Tvoji ciljevi',
      selection_empty: 'Nema odabranih ciljeva',
    },
  },
  interests: {
    heading: 'Kakav te trening zanima?',
    paragraph: 'Odaberi aktivnosti u kojima uživaš ili koje želiš isprobati.',
    chosen: {
      header: 'Tvoji odabrani interesi',
      selection_empty: 'Nema odabranih interesa',
    },
    search: 'Potraži aktivnost',
  },
  levels: {
    heading: 'Kakva ti je trenutačno kondicija?',
    paragraph: 'Odaberi razinu koja ti najbolje odgovara.',
  },
  amount: {
    heading: 'Reci nam nešto o svojim navikama.',
    paragraph: 'Tvoji nam odgovori pomažu predložiti treninge koji se uklapaju u tvoj tjedan.',
    durations: 'Koliko dugo trening može trajati?',
    frequencies: 'Koliko puta tjedno želiš vježbati?',
  },
  equipment: {
    heading: 'Koja ti je oprema dostupna?',
    paragraph: 'Odaberi sve s čime možeš vježbati.',
    chosen: {
      header: 'Tvoja odabrana oprema',
      selection_empty: 'Nema odabrane opreme',
    },
    search: 'Potraži opremu',
  },
  generating: {
    heading: 'Prilagođavamo trgovinu tvojim odabirima!',
    body: 'Odabire možeš promijeniti kad god želiš.\nSamo otvori izbornik s tri točke u trgovini.',
  },
};
