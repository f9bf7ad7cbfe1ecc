/*
 * Provides the Norwegian wording for the first-run flow: welcome, codes, personal details,
 * notifications, account linking and training preferences. Answers about place, goals, interests,
 * level, time and equipment each have their own group, so a screen's texts can be found together.
 * The closing group tells the user that the shop is being adapted to those choices and how to
 * change them later.
 */
import type { Section } from '@/i18n/types';

/**
 * The steps text keeps current and total apart: step 3 and steps 8 give "Trinn 3 av 8", so
 * swapping the markers would reverse the meaning. In placeholders and errors, length is body
 * height, not duration; training time is under amount.durations. Since the labels name kg and cm,
 * the error texts ask only for digits. The three save_button texts cover moving on, a save in
 * progress and saving. In location_* style keys, note the plural: locations_description asks for
 * the booking app's e-mail address and password, while location is a question about training
 * places. The \n in generating.body puts the menu hint on its own line.
 */
export const onboarding: Section<'onboarding'> = {
  welcome: 'Velkommen!',
  first: 'Så hyggelig at du vil være med oss på denne reisen!',
  middle: 'Noen raske spørsmål hjelper oss å tilpasse appen til deg og treningen din.',
  second: 'Da setter vi i gang!',
  code_title: 'Har du en kode?',
  code_description: 'Har du en kode, aktiverer du den her.',
  code_activated: 'Aktiverte koder',
  about_you_header: 'Fortell litt om deg selv.',
  about_you_body: 'Vi bruker høyden og vekten din til å regne ut BMI og hvor mange kalorier du forbrenner.',
  personal_header: 'Gjør appen mer personlig',
  personal_body: 'Legg til navn og bilde, så vennene dine finner deg.',
  add_profile_image: 'Legg til bilde',
  push_title: 'Hvorfor bør jeg tillate pushvarsler?',
  push_description:
    'Vi sier fra når en venn booster eller kommenterer treningen din.\n\n' +
    'Du får også vite det med en gang når coachen skriver eller det skjer noe i gruppene og utfordringene dine.\n\n' +
    'Du kan når som helst slå av varslene i telefonens innstillinger.',
  allow: 'Tillat varsler',
  skip: 'Hopp over',
  locations_title: 'Koble til',
  locations_description:
    'Koble til kontoen med samme e-postadresse og passord som i bookingappen vår, så logges treningen din ' +
    'automatisk.\n\n' +
    'Resepsjonen hjelper deg gjerne. Du kan også koble til senere fra profilen din.',
  done_title: 'Alt er klart!',
  done_description: 'Nå kan du begynne å utforske appen.',
  complete: 'Fullfør',
  steps: 'Trinn {{step}} av {{steps}}',
  placeholders: {
    birth_date: 'Fødselsdag',
    weight: 'Vekt (kg)',
    length: 'Høyde (cm)',
    firstName: 'Fornavn',
    lastName: 'Etternavn',
  },
  save_button: {
    next: 'Neste',
    saving: 'Lagrer...',
    save: 'Lagre',
  },
  errors: {
    weight_digits: 'Skriv vekten med tall.',
    length_digits: 'Skriv høyden med tall.',
  },
  location: {
    heading: 'Hvor liker du å trene?',
    paragraph: 'Velg ett eller flere steder',
    home: 'Hjemme',
    outside: 'Utendørs',
    gym: 'På treningssenteret',
  },
  goals: {
    header: 'Hva er målene dine?',
    body: 'Velg målene som betyr mest for deg.',
    top_three: {
      header: 'Dine mål',
      selection_empty: 'Du har ikke valgt noen mål',
    },
  },
  interests: {
    heading: 'Hva slags trening er du interessert i?',
    paragraph: 'Velg aktiviteter du liker eller har lyst til å prøve.',
    chosen: {
      header: 'Dine valgte interesser',
      selection_empty: 'Du har ikke valgt noen interesser',
    },
    search: 'Søk etter en aktivitet',
  },
  levels: {
    heading: 'Hvordan er treningsnivået ditt i dag?',
    paragraph: 'Velg nivået som passer best.',
  },
  amount: {
    heading: 'Fortell om bakgrunnen din.',
    paragraph: 'Svarene hjelper oss å foreslå trening som passer uken din.',
    durations: 'Hvor lenge kan en økt vare?',
    frequencies: 'Hvor mange ganger i uken vil du trene?',
  },
  equipment: {
    heading: 'Hva slags utstyr har du tilgang til?',
    paragraph: 'Velg utstyret du kan bruke.',
    chosen: {
      header: 'Ditt valgte utstyr',
      selection_empty: 'Du har ikke valgt noe utstyr',
    },
    search: 'Søk etter utstyr',
  },
  generating: {
    heading: 'Vi tilpasser butikken etter valgene dine!',
    body: 'Du kan endre valgene når du vil.\nBare åpne menyen med tre prikker i butikken.',
  },
};
