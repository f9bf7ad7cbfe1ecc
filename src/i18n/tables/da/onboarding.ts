/*
 * Supplies the Danish wording for introducing a new user to the app: greeting, code entry,
 * personal details, notification permission, account linking, training preferences and closing
 * texts. Flat keys hold the texts of the simpler steps, while nested groups hold form
 * placeholders, button labels, input errors and the preference questions. It is static data
 * without logic, and the step counter is the only text with values filled in at run time.
 */
import type { Section } from '@/i18n/types';

/**
 * The names in {{step}} and {{steps}} are matched by name, so they stay untranslated: step 2 of 9
 * gives "Trin 2 af 9". Long texts are joined with +, which adds nothing between the pieces, so
 * each piece carries its own trailing space or \n\n; without it two words would run together. The
 * key length is body height in centimetres, not a duration. The goals group uses header, body and
 * top_three where interests and equipment use heading, paragraph and chosen, so key paths cannot
 * be copied from one group to another.
 */
export const onboarding: Section<'onboarding'> = {
  welcome: 'Velkommen!',
  first: 'Vi er glade for at have dig med på rejsen!',
  middle: 'Et par hurtige spørgsmål hjælper os med at tilpasse appen til dig og din træning.',
  second: 'Så er det bare fremad!',
  code_title: 'Har du en kode?',
  code_description: 'Hvis du har en kode, kan du aktivere den her.',
  code_activated: 'Aktiverede koder',
  about_you_header: 'Fortæl lidt om dig selv.',
  about_you_body: 'Vi bruger din højde og vægt til at beregne dit BMI, og hvor mange kalorier du forbrænder.',
  personal_header: 'Gør appen mere personlig',
  personal_body: 'Tilføj dit navn og et billede, så dine venner kan finde dig.',
  add_profile_image: 'Tilføj billede',
  push_title: 'Hvorfor skal jeg tillade notifikationer?',
  push_description:
    'Vi fortæller dig, når en ven booster eller kommenterer din træning.\n\n' +
    'Du får også besked med det samme, når din coach skriver, eller der sker noget i dine grupper og udfordringer.' +
    '\n\n' +
    'Du kan til enhver tid slå notifikationer fra i telefonens indstillinger.',
  allow: 'Tillad notifikationer',
  skip: 'Spring over',
  locations_title: 'Forbind',
  locations_description:
    'Forbind din konto med den e-mail og adgangskode, du bruger i vores bookingapp, så bliver din træning logget ' +
    'automatisk.\n\n' +
    'Receptionen hjælper gerne. Du kan også forbinde senere fra din profil.',
  done_title: 'Færdig!',
  done_description: 'Nu kan du begynde at udforske appen.',
  complete: 'Afslut',
  steps: 'Trin {{step}} af {{steps}}',
  placeholders: {
    birth_date: 'Fødselsdag',
    weight: 'Vægt (kg)',
    length: 'Højde (cm)',
    firstName: 'Fornavn',
    lastName: 'Efternavn',
  },
  save_button: {
    next: 'Næste',
    saving: 'Gemmer...',
    save: 'Gem',
  },
  errors: {
    weight_digits: 'Skriv vægten med tal.',
    length_digits: 'Skriv højden med tal.',
  },
  location: {
    heading: 'Hvor kan du bedst lide at træne?',
    paragraph: 'Vælg et eller flere steder',
    home: 'Hjemme',
    outside: 'Udendørs',
    gym: 'I fitnesscentret',
  },
  goals: {
    header: 'Hvad er dine mål?',
    body: 'Vælg de mål, der betyder mest for dig.',
    top_three: {
      header: 'Dine mål',
      selection_empty: 'Du har ikke valgt nogen mål',
    },
  },
  interests: {
    heading: 'Hvilken slags træning er du interesseret i?',
    paragraph: 'Vælg aktiviteter, du kan lide eller gerne vil prøve.',
    chosen: {
      header: 'Dine valgte interesser',
      selection_empty: 'Du har ikke valgt nogen interesser',
    },
    search: 'Søg efter en aktivitet',
  },
  levels: { heading: 'Hvordan er dit træningsniveau i dag?', paragraph: 'Vælg det niveau, der beskriver dig bedst.' },
  amount: {
    heading: 'Fortæl om din baggrund.',
    paragraph: 'Dine svar hjælper os med at foreslå træning, der passer til din uge.',
    durations: 'Hvor længe må en træning vare?',
    frequencies: 'Hvor mange gange om ugen vil du træne?',
  },
  equipment: {
    heading: 'Hvilket udstyr har du adgang til?',
    paragraph: 'Vælg det udstyr, du kan bruge.',
    chosen: {
      header: 'Dit valgte udstyr',
      selection_empty: 'Du har ikke valgt noget udstyr',
    },
    search: 'Søg efter udstyr',
  },
  generating: {
    heading: 'Vi tilpasser butikken efter dine valg!',
    body: 'Du kan altid ændre dine valg.\nÅbn blot menuen med de tre prikker i butikken.',
  },
};
