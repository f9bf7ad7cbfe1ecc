/*
 * Holds the Swedish texts for connecting outside services that workouts, weight, steps and food
 * are imported from. It covers just the connections part of the home section, so a text here is
 * reached by a path such as home.connections.consent.settings.title. The consent texts contain
 * slots that are filled when the text is shown.
 */
import type { Section } from '@/i18n/types';

/**
 * The type is looked up inside Section<'home'>, where each key is optional. Section strips
 * undefined from home itself but not from connections, so under strict null checks the declared
 * type still admits undefined. {{service}}, {{appname}} and {{policylink}} must keep their exact
 * names, or the values passed in find no slot. The services with a text of their own name
 * themselves and so have no {{service}}; their texts also promise that imported data can be
 * deleted, which the default text does not.
 */
export const homeConnections: Section<'home'>['connections'] = {
  title: 'Anslutningar',
  imports: 'Importer',
  connect: 'Anslut',
  connected: 'Ansluten',
  apple_health_title: 'Apple Hälsa',
  apple_health: 'Importera dina hälso- och aktivitetsdata från Apple Hälsa.',
  google: 'Importera dina aktivitetsdata från Google Fit.',
  runkeeper: 'Importera dina löprundor och andra pass från Runkeeper.',
  fitbit: 'Importera dina steg och din vikt från Fitbit.',
  garmin: 'Importera aktiviteterna som du registrerar med din Garmin.',
  withings: 'Importera data från din våg eller aktivitetsmätare från Withings.',
  mapmyfitness: 'Importera dina pass från Under Armours appar.',
  polar: 'Importera passen som du registrerar med din Polar.',
  autosync_workouts: 'Importera pass',
  autosync_weight: 'Importera vikt',
  autosync_steps: 'Importera steg',
  autosync_nutrition: 'Importera kost',
  remove_title: 'Ta bort anslutning',
  remove_text: 'Vill du ta bort anslutningen? Inget nytt kommer att importeras från tjänsten.',
  consent: {
    consent_approval: 'Godkänn ovanstående',
    services: {
      default:
        'När du ansluter till {{service}} tillåter du {{appname}} att hämta och hantera data från ditt konto och ' +
        'dina enheter hos {{service}}.\n\n' +
        'Dina data hanteras enligt vår integritetspolicy: {{policylink}}\n\n' +
        'Du kan när som helst stänga av anslutningen.',
      fitbit:
        'När du ansluter till Fitbit tillåter du {{appname}} att hämta och hantera data från ditt konto och dina ' +
        'enheter hos Fitbit. Vi hämtar dina steg och viktnoteringar.\n\n' +
        'Dina data hanteras enligt vår integritetspolicy: {{policylink}}\n\n' +
        'Du kan när som helst stänga av anslutningen och radera importerade data.',
      runkeeper:
        'När du ansluter till Runkeeper tillåter du {{appname}} att hämta och hantera data från ditt konto och dina ' +
        'enheter hos Runkeeper.\n\n' +
        'Dina data hanteras enligt vår integritetspolicy: {{policylink}}\n\n' +
        'Du kan när som helst stänga av anslutningen och radera importerade data.',
      garmin: '',
      withings: '',
      mapmyfitness: '',
      polar: '',
      apple_health: '',
      googlefit: '',
    },
    settings: {
      title: 'Importinställningar',
      description: 'Välj vad som ska importeras automatiskt.',
      description_no_settings: 'Ansluten till {{service}}',
      delete_content: 'Rensa all data',
      delete_warning: 'Allt som har importerats från tjänsten raderas. Det går inte att ångra.',
    },
  },
};
