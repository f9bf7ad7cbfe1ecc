/*
 * Provides the Finnish texts for the account settings, typed as the account part of the home
 * section rather than a section of its own. Field labels sit under placeholders and the choices
 * for them under pickers, so one setting is often spread over two groups: placeholders.privacy
 * asks who sees something, and pickers.privacy answers nobody, friends or everyone. Validation
 * messages and the account deletion texts follow as separate groups.
 */
import type { Section } from '@/i18n/types';

/**
 * The weight hint sends users to the "Treenini" tab, the same word as my_training_title in
 * shell.ts, so renaming the tab means changing both. In this table length is body height in
 * centimetres, not a distance. Keys such as '2week' need quotes because an identifier cannot start
 * with a digit. {{email}} is filled in at display time and must keep its exact spelling.
 */
export const homeAccount: Section<'home'>['account'] = {
  title: 'Tili',
  save_question: 'Hylätäänkö muutokset?',
  profile_image_button: 'Vaihda profiilikuva',
  weight_info: 'Paino kirjataan Treenini-välilehdellä.',
  privacy_button: 'Yksityisyysasetukset',
  unit_button: 'Yksikköasetukset',
  notification_button: 'Ilmoitusasetukset',
  unit_name_weight: 'Paino',
  unit_name_distance: 'Matka',
  unit_name_measure: 'Kehon mitat',
  save_button: {
    save: 'Tallenna',
    saving: 'Tallennetaan...',
    saved: 'Tallennettu',
  },
  modal: {
    change_user_name: 'Vaihda käyttäjänimi',
    user_name_unique: 'Käyttäjänimesi on yksilöllinen, eikä sitä voi vaihtaa sovelluksessa.',
    change_user_name_guide: 'Jos haluat vaihtaa sen, kirjoita osoitteeseen {{email}}, niin autamme sinua',
    send_to_support: 'Lähetä viesti tukeen',
    cancel: 'Peruuta',
  },
  placeholders: {
    firstname: 'Etunimi',
    lastname: 'Sukunimi',
    email: 'Sähköposti',
    gender: 'Sukupuoli',
    birth_date: 'Syntymäaika',
    length: 'Pituus (cm)',
    country: 'Maa',
    username: 'Käyttäjänimi',
    name: 'Nimi',
    account_creation_date: 'Tili luotu',
    notification_emails: 'Sähköposti-ilmoitukset',
    notification_emails_desc:
      'Saat sähköpostia, kun tapahtuu jotain uutta, esimerkiksi kun saat kommentin tai viestin.',
    email_reports: 'Sähköpostiraportit',
    email_reports_desc: 'Valitse, kuinka usein haluat yhteenvedon treeneistäsi sähköpostiin.',
    privacy: {
      name: 'Kuka näkee nimeni',
      age: 'Kuka näkee ikäni',
      gender: 'Kuka näkee sukupuoleni',
      maps: 'Kuka näkee karttani',
      training: 'Kuka näkee treenini',
    },
  },
  pickers: {
    privacy: {
      none: 'Ei kukaan',
      friends: 'Kaverit',
      all: 'Kaikki',
    },
    notification_emails: {
      no: 'Ei',
      yes: 'Kyllä',
    },
    reports: {
      no: 'Ei',
      week: 'Joka viikko',
      '2week': 'Kahden viikon välein',
      month: 'Joka kuukausi',
      '2month': 'Kahden kuukauden välein',
    },
    weight_unit: {
      kg: 'Metrinen',
      pound: 'Paunat',
      stones: 'Stonet',
    },
    distance_unit: {
      km: 'Metrinen',
      miles: 'Brittiläinen',
    },
    measure_unit: {
      cm: 'Metrinen',
      inch: 'Brittiläinen',
    },
    gender: {
      unknown: '-',
      male: 'Mies',
      female: 'Nainen',
      other: 'Muu',
    },
  },
  errors: {
    email_valid: 'Anna kelvollinen sähköpostiosoite.',
    email_required: 'Sähköpostiosoite on pakollinen.',
    length_digits: 'Käytä vain numeroita.',
  },
  delete_account: {
    title: 'Poista tili',
    button: 'Poista tilini',
    disclaimer: 'Kun poistat tilisi, profiilisi ja kaikki kirjauksesi poistetaan.',
    warning: 'Tätä ei voi perua.',
    delete_checkbox: 'Ymmärrän, että tietoni poistetaan pysyvästi',
  },
};
