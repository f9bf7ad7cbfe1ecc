/*
 * Supplies the German wording for managing an account: profile fields, privacy, units, email
 * preferences, input errors and deletion. It is one branch of the larger home section, so its type
 * is taken from Section<'home'>['account']. Field labels sit under placeholders and the options to
 * choose from under pickers, so a field such as gender has its label in one group and its choices
 * in the other.
 */
import type { Section } from '@/i18n/types';

/**
 * The keys '2week' and '2month' are quoted because an identifier cannot start with a digit; they
 * mean every two weeks and every two months, not twice per period. The privacy labels share one
 * answer list in pickers.privacy, so "Wer sieht meinen Namen" can be answered with "Freunde". The
 * {{email}} marker receives the address to write to for a username change. The weight_info text
 * refers to another screen by its visible title, „Mein Training“, and has to follow if that title
 * is reworded.
 */
export const homeAccount: Section<'home'>['account'] = {
  title: 'Konto',
  save_question: 'Änderungen verwerfen?',
  profile_image_button: 'Profilbild ändern',
  weight_info: 'Dein Gewicht trägst du unter „Mein Training“ ein.',
  privacy_button: 'Privatsphäre',
  unit_button: 'Einheiten',
  notification_button: 'Benachrichtigungen',
  unit_name_weight: 'Gewicht',
  unit_name_distance: 'Distanz',
  unit_name_measure: 'Körpermaße',
  save_button: {
    save: 'Speichern',
    saving: 'Wird gespeichert...',
    saved: 'Gespeichert',
  },
  modal: {
    change_user_name: 'Benutzernamen ändern',
    user_name_unique: 'Dein Benutzername ist einmalig und lässt sich in der App nicht ändern.',
    change_user_name_guide: 'Wenn du ihn ändern möchtest, schreib uns an {{email}} und wir helfen dir',
    send_to_support: 'E-Mail an den Support',
    cancel: 'Abbrechen',
  },
  placeholders: {
    firstname: 'Vorname',
    lastname: 'Nachname',
    email: 'E-Mail',
    gender: 'Geschlecht',
    birth_date: 'Geburtsdatum',
    length: 'Größe (cm)',
    country: 'Land',
    username: 'Benutzername',
    name: 'Name',
    account_creation_date: 'Konto erstellt',
    notification_emails: 'Benachrichtigungen per E-Mail',
    notification_emails_desc:
      'Erhalte eine E-Mail, wenn es etwas Neues gibt, etwa einen Kommentar oder eine Nachricht.',
    email_reports: 'Berichte per E-Mail',
    email_reports_desc: 'Wähle, wie oft du eine Zusammenfassung deines Trainings per E-Mail bekommen möchtest.',
    privacy: {
      name: 'Wer sieht meinen Namen',
      age: 'Wer sieht mein Alter',
      gender: 'Wer sieht mein Geschlecht',
      maps: 'Wer sieht meine Karten',
      training: 'Wer sieht mein Training',
    },
  },
  pickers: {
    privacy: {
      none: 'Niemand',
      friends: 'Freunde',
      all: 'Alle',
    },
    notification_emails: {
      no: 'Nein',
      yes: 'Ja',
    },
    reports: {
      no: 'Nein',
      week: 'Jede Woche',
      '2week': 'Alle zwei Wochen',
      month: 'Jeden Monat',
      '2month': 'Alle zwei Monate',
    },
    weight_unit: {
      kg: 'Metrisch',
      pound: 'Pfund',
      stones: 'Stone',
    },
    distance_unit: {
      km: 'Metrisch',
      miles: 'Imperial',
    },
    measure_unit: {
      cm: 'Metrisch',
      inch: 'Imperial',
    },
    gender: {
      unknown: '-',
      male: 'Männlich',
      female: 'Weiblich',
      other: 'Divers',
    },
  },
  errors: {
    email_valid: 'Gib eine gültige E-Mail-Adresse ein.',
    email_required: 'Die E-Mail-Adresse fehlt.',
    length_digits: 'Bitte nur Ziffern eingeben.',
  },
  delete_account: {
    title: 'Konto löschen',
    button: 'Mein Konto löschen',
    disclaimer: 'Wenn du dein Konto löschst, werden dein Profil und alle deine Einträge entfernt.',
    warning: 'Das lässt sich nicht rückgängig machen.',
    delete_checkbox: 'Mir ist klar, dass meine Daten endgültig gelöscht werden',
  },
};
