/*
 * Supplies the Norwegian texts for linking outside health and training services, from the list of
 * services through consent to import settings and removal. The type covers just the connections
 * part of the home section.
 */
import type { Section } from '@/i18n/types';

/**
 * Markers in double braces must keep their exact spelling, since they stand for values: with
 * Garmin as service, description_no_settings reads "Koblet til Garmin". The default consent text
 * names the service twice, so both places need the marker, while the Fitbit and Runkeeper texts
 * have the name written in and keep only {{appname}} and {{policylink}}. Long texts are joined
 * from pieces; the space before a closing quote separates words across the join, and \n\n
 * separates paragraphs.
 */
export const homeConnections: Section<'home'>['connections'] = {
  title: 'Tilkoblinger',
  imports: 'Importer',
  connect: 'Koble til',
  connected: 'Tilkoblet',
  apple_health_title: 'Apple Helse',
  apple_health: 'Importer helse- og aktivitetsdata fra Apple Helse.',
  google: 'Importer aktivitetsdata fra Google Fit.',
  runkeeper: 'Importer løpeturer og andre økter fra Runkeeper.',
  fitbit: 'Importer skritt og vekt fra Fitbit.',
  garmin: 'Importer aktivitetene du registrerer med Garmin.',
  withings: 'Importer data fra Withings-vekten eller -aktivitetsmåleren din.',
  mapmyfitness: 'Importer øktene dine fra Under Armours apper.',
  polar: 'Importer øktene du registrerer med Polar.',
  autosync_workouts: 'Importer økter',
  autosync_weight: 'Importer vekt',
  autosync_steps: 'Importer skritt',
  autosync_nutrition: 'Importer kosthold',
  remove_title: 'Fjern tilkobling',
  remove_text: 'Vil du fjerne tilkoblingen? Ingenting nytt blir importert fra tjenesten.',
  consent: {
    consent_approval: 'Godta det som står over',
    services: {
      default:
        'Når du kobler til {{service}}, lar du {{appname}} hente og behandle data fra kontoen og enhetene dine hos ' +
        '{{service}}.\n\n' +
        'Dataene behandles i tråd med personvernerklæringen vår: {{policylink}}\n\n' +
        'Du kan når som helst slå av tilkoblingen.',
      fitbit:
        'Når du kobler til Fitbit, lar du {{appname}} hente og behandle data fra kontoen og enhetene dine hos ' +
        'Fitbit. Vi henter skritt og vektregistreringer.\n\n' +
        'Dataene behandles i tråd med personvernerklæringen vår: {{policylink}}\n\n' +
        'Du kan når som helst slå av tilkoblingen og slette importerte data.',
      runkeeper:
        'Når du kobler til Runkeeper, lar du {{appname}} hente og behandle data fra kontoen og enhetene dine hos ' +
        'Runkeeper.\n\n' +
        'Dataene behandles i tråd med personvernerklæringen vår: {{policylink}}\n\n' +
        'Du kan når som helst slå av tilkoblingen og slette importerte data.',
      garmin: '',
      withings: '',
      mapmyfitness: '',
      polar: '',
      apple_health: '',
    },
    settings: {
      title: 'Importinnstillinger',
      description: 'Velg hva som skal importeres automatisk.',
      description_no_settings: 'Koblet til {{service}}',
      delete_content: 'Slett alle data',
      delete_warning: 'Alt som er importert fra tjenesten, blir slettet. Dette kan ikke angres.',
    },
  },
};
