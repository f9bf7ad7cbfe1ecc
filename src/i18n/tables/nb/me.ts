/*
 * Gathers the Norwegian texts for two parts of the home section: links to outside services and
 * InBody measurements. Both constants are plain data with no logic, and each is checked against
 * its own part of Section<'home'>. Consent texts contain markers for values, but measurement texts
 * do not. The import is type-only and leaves nothing behind at run time.
 */
import type { Section } from '@/i18n/types';

/**
 * Consent wording has to match what is imported: the Fitbit text names steps and weight records,
 * so a new kind of Fitbit data would need a new sentence there. The Fitbit and Runkeeper texts
 * also promise that imported data can be deleted, while the default text promises only that the
 * link can be switched off. Two actions must stay distinct: remove_text says nothing new will be
 * imported, and delete_warning says that what was imported is erased for good. The autosync_*
 * labels name kinds of data, not services.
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

/**
 * The segment explanation refers to "Muskelanalysen" and "Fettanalysen", which are the definite
 * forms of the lean_analysis and fat_analysis labels, so renaming a label means editing that text
 * too. Its 100 % is the standard for the user's height and sex: 90 % means a tenth below standard.
 * The muscle and fat text speaks of three bars, namely weight, SMM and fat mass. For visceral fat
 * the wording is "under 10", so level 9 counts as healthy and level 10 does not.
 */
export const homeMeasurements: Section<'home'>['measurements'] = {
  inbody_result_title: 'InBody-resultat',
  inbody_score: 'InBody-poeng',
  of_100_points: '/100 poeng',
  inbody_id: 'InBody-ID:',
  segmental_analysis: 'Segmentanalyse',
  segmental_analysis_info:
    'Muskelanalysen viser hvordan den fettfrie massen er fordelt på armer, bein og overkropp. Den hjelper deg å ' +
    'oppdage forskjeller mellom venstre og høyre side eller mellom over- og underkropp.\n\n' +
    'Fettanalysen viser hvordan kroppsfettet er fordelt på de samme delene. 100 % er standardverdien for din høyde ' +
    'og ditt kjønn.',
  muscle_fat_analysis: 'Muskel- og fettanalyse',
  muscle_fat_analysis_info:
    'Sammenligner vekt, skjelettmuskelmasse (SMM) og fettmasse med normalverdiene. Til sammen viser de tre stolpene ' +
    'balansen mellom muskler og fett.',
  obesity_analysis: 'Overvektsanalyse',
  obesity_analysis_info:
    'BMI bygger bare på høyde og vekt. Fettprosenten (PBF) viser hvor mye av vekten som er fett, og sier mer om ' +
    'kroppssammensetningen din.',
  body_composition_history: 'Kroppssammensetning over tid',
  body_composition_history_info:
    'Viser hvordan vekt, muskelmasse og kroppsfett har endret seg fra måling til måling. Mål til samme tid på dagen ' +
    'for best sammenligning.',
  visceral_fat_level: 'Visceralt fett',
  visceral_fat_level_info: 'Et anslag over fettet rundt organene i buken. Et nivå under 10 regnes som sunt.',
  weight_control: 'Vektkontroll',
  weight_control_info:
    'Foreslår hvor mye fett og muskler du kan øke (+) eller redusere (-) for å få en balansert kroppssammensetning.',
  lean_analysis: 'Muskelanalyse',
  fat_analysis: 'Fettanalyse',
  left: 'VENSTRE',
  right: 'HØYRE',
  weight: 'Vekt',
  smm: 'SMM',
  body_fat_mass: 'Fettmasse',
  kg_parenthesis: '(kg)',
  bmi: 'BMI',
  pbf: 'PBF',
  body_mass_index: 'Kroppsmasseindeks',
  percent_body_fat: 'Fettprosent',
  weight_kg: 'Vekt (kg)',
  smm_kg: 'Skjelettmuskelmasse (kg)',
  pbf_percent: 'Kroppsfett (%)',
  target_weight: 'Målvekt',
  fat_control: 'Fettkontroll',
  muscle_control: 'Muskelkontroll',
  pounds: 'lb',
  stones: 'st',
  kg: 'kg',
  value_descriptor: {
    under: 'Under',
    normal: 'Normal',
    over: 'Over',
    low: 'Lav',
  },
};
