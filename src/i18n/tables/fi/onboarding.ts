/*
 * Provides the Finnish texts for a new user's introduction: greeting, activation code, personal
 * details, notifications, linking a booking account, and questions about training habits. The
 * question groups are nested by topic, and most pair a heading with a paragraph of instructions.
 * Goals, interests and equipment also carry a summary of what was picked, with a separate line for
 * when nothing is selected.
 */
import type { Section } from '@/i18n/types';

/**
 * The step counter takes two values whose names differ by one letter: step 2 of steps 7 reads
 * "Vaihe 2/7", so swapping them would reverse the progress. Weight and height labels state kg and
 * cm, and the matching errors ask for digits, so units are not meant to be typed in. Some texts
 * describe behaviour elsewhere and must follow it: notifications can be turned off in the phone
 * settings, the booking account can be linked later from the profile, and choices are changed
 * through the three-dot menu in the store.
 */
export const onboarding: Section<'onboarding'> = {
  welcome: 'Tervetuloa!',
  first: 'Mahtavaa, että lähdit mukaan tälle matkalle!',
  middle: 'Muutaman nopean kysymyksen avulla sovitamme sovelluksen sinulle ja treenillesi.',
  second: 'Eteenpäin ja ylöspäin!',
  code_title: 'Onko sinulla koodi?',
  code_description: 'Jos sinulla on koodi, aktivoi se tässä.',
  code_activated: 'Aktivoidut koodit',
  about_you_header: 'Kerro vähän itsestäsi.',
  about_you_body: 'Laskemme pituutesi ja painosi avulla painoindeksisi ja kalorinkulutuksesi.',
  personal_header: 'Tee sovelluksesta omasi',
  personal_body: 'Lisää nimesi ja kuvasi, jotta kaverisi löytävät sinut.',
  add_profile_image: 'Lisää kuva',
  push_title: 'Miksi ilmoitukset kannattaa sallia?',
  push_description:
    'Kerromme, kun kaveri tsemppaa tai kommentoi treeniäsi.\n\n' +
    'Kuulet myös heti, kun valmentajasi kirjoittaa tai ryhmissäsi ja haasteissasi tapahtuu.\n\n' +
    'Voit poistaa ilmoitukset käytöstä milloin tahansa puhelimen asetuksista.',
  allow: 'Salli ilmoitukset',
  skip: 'Ohita',
  locations_title: 'Yhdistä',
  locations_description:
    'Yhdistä tilisi varaussovelluksessamme käyttämälläsi sähköpostilla ja salasanalla, niin treenisi kirjautuvat ' +
    'automaattisesti.\n\n' +
    'Vastaanotto auttaa mielellään. Voit yhdistää tilin myös myöhemmin profiilistasi.',
  done_title: 'Kaikki valmista!',
  done_description: 'Nyt voit alkaa tutustua sovellukseen.',
  complete: 'Valmis',
  steps: 'Vaihe {{step}}/{{steps}}',
  placeholders: {
    birth_date: 'Syntymäpäivä',
    weight: 'Paino (kg)',
    length: 'Pituus (cm)',
    firstName: 'Etunimi',
    lastName: 'Sukunimi',
  },
  save_button: {
    next: 'Seuraava',
    saving: 'Tallennetaan...',
    save: 'Tallenna',
  },
  errors: {
    weight_digits: 'Anna paino numeroina.',
    length_digits: 'Anna pituus numeroina.',
  },
  location: {
    heading: 'Missä treenaat mieluiten?',
    paragraph: 'Valitse yksi tai useampi paikka',
    home: 'Kotona',
    outside: 'Ulkona',
    gym: 'Salilla',
  },
  goals: {
    header: 'Mitkä ovat tavoitteesi?',
    body: 'Valitse sinulle tärkeimmät tavoitteet.',
    top_three: {
      header: 'Tavoitteesi',
      selection_empty: 'Et ole valinnut tavoitteita',
    },
  },
  interests: {
    heading: 'Millainen treeni sinua kiinnostaa?',
    paragraph: 'Valitse lajeja, joista pidät tai joita haluaisit kokeilla.',
    chosen: {
      header: 'Valitsemasi kiinnostuksen kohteet',
      selection_empty: 'Et ole valinnut kiinnostuksen kohteita',
    },
    search: 'Hae lajia',
  },
  levels: {
    heading: 'Millainen kuntosi on nyt?',
    paragraph: 'Valitse taso, joka kuvaa sinua parhaiten.',
  },
  amount: {
    heading: 'Kerro taustastasi.',
    paragraph: 'Vastaustesi avulla ehdotamme treenejä, jotka sopivat viikkoosi.',
    durations: 'Kuinka pitkä treeni voi olla?',
    frequencies: 'Montako kertaa viikossa haluat treenata?',
  },
  equipment: {
    heading: 'Millaisia välineitä sinulla on käytössäsi?',
    paragraph: 'Valitse kaikki, millä voit treenata.',
    chosen: {
      header: 'Valitsemasi välineet',
      selection_empty: 'Et ole valinnut välineitä',
    },
    search: 'Hae välineitä',
  },
  generating: {
    heading: 'Kokoamme kaupan valintojesi mukaan!',
    body: 'Voit muuttaa valintojasi milloin tahansa.\nAvaa vain kaupan kolmen pisteen valikko.',
  },
};
