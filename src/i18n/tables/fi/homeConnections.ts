/*
 * Provides the Finnish texts for linking outside health and fitness services: what each one
 * imports, the sync switches, the consent wording and the removal warnings. It is typed as the
 * connections part of the home section. Consent texts are keyed by service, with a default entry
 * whose wording works for a service name filled in later.
 */
import type { Section } from '@/i18n/types';

/**
 * The default consent text puts the Finnish case ending on the noun before the name, so
 * {{service}} can stay uninflected: Polar gives "palvelun Polar" and "Polar-tilisi". The name
 * occurs twice there, so both places need filling. The Fitbit and Runkeeper texts also promise
 * that imported data can be deleted, and the Fitbit one names steps and weight entries; keep them
 * in line with what is imported.
 */
export const homeConnections: Section<'home'>['connections'] = {
  title: 'Yhteydet',
  imports: 'Tuonnit',
  connect: 'Yhdistä',
  connected: 'Yhdistetty',
  apple_health_title: 'Apple Terveys',
  apple_health: 'Tuo terveys- ja aktiivisuustietosi Applen Terveys-sovelluksesta.',
  google: 'Tuo aktiivisuustietosi Google Fitistä.',
  runkeeper: 'Tuo juoksusi ja muut treenisi Runkeeperistä.',
  fitbit: 'Tuo askeleesi ja painosi Fitbitistä.',
  garmin: 'Tuo Garminilla tallentamasi suoritukset.',
  withings: "Tuo tiedot Withings-vaa'asta tai -aktiivisuusrannekkeesta.",
  mapmyfitness: 'Tuo treenisi Under Armourin sovelluksista.',
  polar: 'Tuo Polarilla tallentamasi treenit.',
  autosync_workouts: 'Tuo treenit',
  autosync_weight: 'Tuo paino',
  autosync_steps: 'Tuo askeleet',
  autosync_nutrition: 'Tuo ravintotiedot',
  remove_title: 'Poista yhteys',
  remove_text: 'Haluatko poistaa yhteyden? Tästä palvelusta ei enää tuoda uusia tietoja.',
  consent: {
    consent_approval: 'Hyväksy yllä oleva',
    services: {
      default:
        'Kun yhdistät palvelun {{service}}, {{appname}} saa luvan hakea ja käsitellä {{service}}-tilisi ja ' +
        'laitteidesi tietoja.\n\n' +
        'Tietojasi käsitellään tietosuojakäytäntömme mukaisesti: {{policylink}}\n\n' +
        'Voit katkaista yhteyden milloin tahansa.',
      fitbit:
        'Kun yhdistät Fitbitin, {{appname}} saa luvan hakea ja käsitellä Fitbit-tilisi ja laitteidesi tietoja. ' +
        'Haemme askeleesi ja painomerkintäsi.\n\n' +
        'Tietojasi käsitellään tietosuojakäytäntömme mukaisesti: {{policylink}}\n\n' +
        'Voit katkaista yhteyden ja poistaa tuodut tiedot milloin tahansa.',
      runkeeper:
        'Kun yhdistät Runkeeperin, {{appname}} saa luvan hakea ja käsitellä Runkeeper-tilisi ja laitteidesi ' +
        'tietoja.\n\n' +
        'Tietojasi käsitellään tietosuojakäytäntömme mukaisesti: {{policylink}}\n\n' +
        'Voit katkaista yhteyden ja poistaa tuodut tiedot milloin tahansa.',
      garmin: '',
      withings: '',
      mapmyfitness: '',
      polar: '',
      apple_health: '',
      googlefit: '',
    },
    settings: {
      title: 'Tuontiasetukset',
      description: 'Valitse, mitä tuodaan automaattisesti.',
      description_no_settings: 'Yhdistetty palveluun {{service}}',
      delete_content: 'Poista kaikki tiedot',
      delete_warning: 'Kaikki tästä palvelusta tuodut tiedot poistetaan. Tätä ei voi perua.',
    },
  },
};
