/*
 * Danish texts for linking outside health and training services, from the list of services through
 * consent to import settings and removal. The object is typed as the connections branch of the
 * home section, so its keys are checked against that branch alone.
 */
import type { Section } from '@/i18n/types';

/**
 * The default consent text serves any service by name and needs service, appname and policylink as
 * params; a param left out shows as a missing marker in the text. Fitbit and Runkeeper have their
 * names written in and need just the other two. Those two texts also promise that imported data
 * can be deleted, which the default does not, so a service moved to the default loses that
 * sentence. The placeholders must stay untranslated.
 */
export const homeConnections: Section<'home'>['connections'] = {
  title: 'Forbindelser',
  imports: 'Import',
  connect: 'Forbind',
  connected: 'Forbundet',
  apple_health_title: 'Apple Health',
  apple_health: 'Importer dine sundheds- og aktivitetsdata fra Apple Health.',
  google: 'Importer dine aktivitetsdata fra Google Fit.',
  runkeeper: 'Importer dine løbeture og andre træninger fra Runkeeper.',
  fitbit: 'Importer dine skridt og din vægt fra Fitbit.',
  garmin: 'Importer de aktiviteter, du optager med din Garmin.',
  withings: 'Importer data fra din vægt eller aktivitetsmåler fra Withings.',
  mapmyfitness: 'Importer dine træninger fra Under Armours apps.',
  polar: 'Importer de træninger, du optager med din Polar.',
  autosync_workouts: 'Importer træninger',
  autosync_weight: 'Importer vægt',
  autosync_steps: 'Importer skridt',
  autosync_nutrition: 'Importer kost',
  remove_title: 'Fjern forbindelse',
  remove_text: 'Vil du fjerne forbindelsen? Der bliver ikke importeret mere fra denne tjeneste.',
  consent: {
    consent_approval: 'Accepter ovenstående',
    services: {
      default:
        'Når du forbinder til {{service}}, giver du {{appname}} lov til at hente og behandle data fra din ' +
        '{{service}}-konto og dine enheder.\n\n' +
        'Dine data behandles i henhold til vores privatlivspolitik: {{policylink}}\n\n' +
        'Du kan til enhver tid slå forbindelsen fra.',
      fitbit:
        'Når du forbinder til Fitbit, giver du {{appname}} lov til at hente og behandle data fra din Fitbit-konto og ' +
        'dine enheder. Vi henter dine skridt og dine vejninger.\n\n' +
        'Dine data behandles i henhold til vores privatlivspolitik: {{policylink}}\n\n' +
        'Du kan til enhver tid slå forbindelsen fra og slette de importerede data.',
      runkeeper:
        'Når du forbinder til Runkeeper, giver du {{appname}} lov til at hente og behandle data fra din ' +
        'Runkeeper-konto og dine enheder.\n\n' +
        'Dine data behandles i henhold til vores privatlivspolitik: {{policylink}}\n\n' +
        'Du kan til enhver tid slå forbindelsen fra og slette de importerede data.',
    },
    settings: {
      title: 'Importindstillinger',
      description: 'Vælg, hvad der skal importeres automatisk.',
      description_no_settings: 'Forbundet til {{service}}',
      delete_content: 'Slet alle data',
      delete_warning: 'Alt, der er importeret fra denne tjeneste, bliver slettet. Det kan ikke fortrydes.',
    },
  },
};
