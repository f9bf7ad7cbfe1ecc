/*
 * German labels for the settings menu, covering help, legal texts, logout, codes, gym and
 * membership.
 */
import type { Section } from '@/i18n/types';

/**
 * The ampersand in 'gym&membership' makes the quotes necessary. Two keys differ by one underscore:
 * privacy is the policy document, while privacy_ is the user's own privacy settings.
 */
export const homeSettings: Section<'home'>['settings'] = {
  title: 'Einstellungen',
  connections: 'Verbindungen',
  help: 'Hilfe',
  user_terms: 'Nutzungsbedingungen',
  privacy: 'Datenschutzerklärung',
  logout: 'Abmelden',
  logout_question: 'Möchtest du dich abmelden?',
  promoCodeDescription:
    'Du hast einen Code? Gib ihn hier ein, um Inhalte freizuschalten oder an einer Challenge teilzunehmen.',
  'gym&membership': 'Studio & Mitgliedschaft',
  support: 'Support',
  membership: 'Mitgliedschaft',
  membershipId: 'Mitgliedsnummer',
  myGym: 'Mein Studio',
  myGymLink: 'Zur Webseite des Studios',
  mygym_exceptions: 'Sonderöffnungszeiten',
  findGym: 'Studio finden',
  unitSettings: 'Einheiten',
  privacy_: 'Privatsphäre',
  faq: 'Fragen & Antworten',
  email: 'E-Mail',
  number: 'Handynummer',
  phone: 'Telefon',
  myPages: 'Mein Bereich',
};
