/*
 * Holds the German wording for linking outside fitness services: what each one imports, the
 * automatic import options, consent, import settings and disconnecting. It is the connections
 * branch of the home section. Keys such as fitbit and runkeeper occur at two levels: at the top
 * they describe the imported data, and under consent.services they hold the text the user agrees
 * to.
 */
import type { Section } from '@/i18n/types';

/**
 * The default consent text is generic and takes the service name, so "Polar" gives "Wenn du dich
 * mit Polar verbindest". The fitbit and runkeeper texts spell out their service and need only
 * {{appname}} and {{policylink}}. They also promise that imported data can be deleted, which the
 * default text does not, so the wordings are not interchangeable. Disconnecting and deleting are
 * separate actions: remove_text says only that nothing new is imported, while delete_warning
 * announces that imported data is removed for good.
 */
export const homeConnections: Section<'home'>['connections'] = {
  title: 'Verbindungen',
  imports: 'Importe',
  connect: 'Verbinden',
  connected: 'Verbunden',
  apple_health_title: 'Apple Health',
  apple_health: 'Importiere deine Gesundheits- und Aktivitätsdaten aus Apple Health.',
  google: 'Importiere deine Aktivitätsdaten aus Google Fit.',
  runkeeper: 'Importiere deine Läufe und andere Workouts aus Runkeeper.',
  fitbit: 'Importiere deine Schritte und dein Gewicht aus Fitbit.',
  garmin: 'Importiere die Aktivitäten, die du mit deiner Garmin aufzeichnest.',
  withings: 'Importiere Daten von deiner Withings-Waage oder deinem Tracker.',
  mapmyfitness: 'Importiere deine Workouts aus den Apps von Under Armour.',
  polar: 'Importiere die Workouts, die du mit deiner Polar aufzeichnest.',
  autosync_workouts: 'Workouts importieren',
  autosync_weight: 'Gewicht importieren',
  autosync_steps: 'Schritte importieren',
  autosync_nutrition: 'Ernährung importieren',
  remove_title: 'Verbindung trennen',
  remove_text: 'Möchtest du die Verbindung trennen? Aus diesem Dienst wird dann nichts Neues mehr importiert.',
  consent: {
    consent_approval: 'Obiges akzeptieren',
    services: {
      default:
        'Wenn du dich mit {{service}} verbindest, erlaubst du {{appname}}, die Daten aus deinem Konto bei ' +
        '{{service}} und von deinen Geräten abzurufen und zu verarbeiten.\n\n' +
        'Deine Daten werden gemäß unserer Datenschutzerklärung behandelt: {{policylink}}\n\n' +
        'Du kannst die Verbindung jederzeit trennen.',
      fitbit:
        'Wenn du dich mit Fitbit verbindest, erlaubst du {{appname}}, die Daten aus deinem Fitbit-Konto und von ' +
        'deinen Geräten abzurufen und zu verarbeiten. Wir rufen deine Schritte und Gewichtseinträge ab.\n\n' +
        'Deine Daten werden gemäß unserer Datenschutzerklärung behandelt: {{policylink}}\n\n' +
        'Du kannst die Verbindung jederzeit trennen und die importierten Daten löschen.',
      runkeeper:
        'Wenn du dich mit Runkeeper verbindest, erlaubst du {{appname}}, die Daten aus deinem Runkeeper-Konto und ' +
        'von deinen Geräten abzurufen und zu verarbeiten.\n\n' +
        'Deine Daten werden gemäß unserer Datenschutzerklärung behandelt: {{policylink}}\n\n' +
        'Du kannst die Verbindung jederzeit trennen und die importierten Daten löschen.',
      garmin: '',
      withings: '',
      mapmyfitness: '',
      polar: '',
      apple_health: '',
    },
    settings: {
      title: 'Importeinstellungen',
      description: 'Wähle, was automatisch importiert werden soll.',
      description_no_settings: 'Mit {{service}} verbunden',
      delete_content: 'Alle Daten löschen',
      delete_warning:
        'Alles, was aus diesem Dienst importiert wurde, wird gelöscht. Das lässt sich nicht rückgängig machen.',
    },
  },
};
