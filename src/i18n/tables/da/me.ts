/*
 * Holds Danish texts for two branches of the home section: connections to outside services, and
 * the report of a body measurement. Each is a separate export typed by its own branch, so a wrong
 * key is caught where it is written. The connection texts are filled in with params when read,
 * while the measurement texts are fixed and leave the values to be drawn beside them.
 */
import type { Section } from '@/i18n/types';

/**
 * Removing a connection and deleting its data are worded as separate acts: remove_text says only
 * that nothing more will be imported, while delete_warning says that everything imported is erased
 * for good. Keep them apart, or a member may expect the wrong outcome. The autosync labels name
 * four kinds of data: workouts, weight, steps and nutrition. In the consent texts a blank line,
 * written as two line breaks, sets off each paragraph.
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

/**
 * Several labels are fragments that rely on their place: of_100_points starts with a slash, so
 * after a score of 82 it reads "82/100 point". Most analyses pair a title with an explanation
 * under the same key plus _info. Those explanations spell out the abbreviations SMM and PBF, which
 * stay as they are in the short labels, so a label must keep the form its explanation uses.
 * weight_control_info ties plus to gaining and minus to losing, which the signs of the drawn
 * values have to follow. The visceral fat text calls a level under 10 healthy, so 9 counts and 10
 * does not.
 */
export const homeMeasurements: Section<'home'>['measurements'] = {
  inbody_result_title: 'InBody-resultat',
  inbody_score: 'InBody-score',
  of_100_points: '/100 point',
  inbody_id: 'InBody-ID:',
  segmental_analysis: 'Segmentanalyse',
  segmental_analysis_info:
    'Muskelanalysen viser, hvordan din fedtfri masse er fordelt på arme, ben og torso. Brug den til at opdage ' +
    'forskelle mellem venstre og højre side eller mellem over- og underkrop.\n\n' +
    'Fedtanalysen viser, hvordan kropsfedtet er fordelt på de samme dele. 100 % er standardværdien for din højde og ' +
    'dit køn.',
  muscle_fat_analysis: 'Muskel- og fedtanalyse',
  muscle_fat_analysis_info:
    'Sammenligner din vægt, skeletmuskelmasse (SMM) og fedtmasse med normalværdierne. Tilsammen viser de tre søjler ' +
    'balancen mellem muskler og fedt.',
  obesity_analysis: 'Overvægtsanalyse',
  obesity_analysis_info:
    'BMI bygger kun på din højde og vægt. Fedtprocenten (PBF) viser, hvor meget af vægten der er fedt, og siger mere ' +
    'om din kropssammensætning.',
  body_composition_history: 'Kropssammensætning over tid',
  body_composition_history_info:
    'Viser, hvordan vægt, muskelmasse og kropsfedt har ændret sig fra måling til måling. Mål på samme tid af dagen ' +
    'for at få den bedste sammenligning.',
  visceral_fat_level: 'Visceralt fedt',
  visceral_fat_level_info: 'Et skøn over fedtet omkring organerne i bughulen. Et niveau under 10 regnes for sundt.',
  weight_control: 'Vægtkontrol',
  weight_control_info:
    'Foreslår, hvor meget fedt og muskelmasse du kan tage på (+) eller tabe (-) for at få en afbalanceret ' +
    'kropssammensætning.',
  lean_analysis: 'Muskelanalyse',
  fat_analysis: 'Fedtanalyse',
  left: 'VENSTRE',
  right: 'HØJRE',
  weight: 'Vægt',
  smm: 'SMM',
  body_fat_mass: 'Fedtmasse',
  kg_parenthesis: '(kg)',
  bmi: 'BMI',
  pbf: 'PBF',
  body_mass_index: 'Kropsmasseindeks',
  percent_body_fat: 'Fedtprocent',
  weight_kg: 'Vægt (kg)',
  smm_kg: 'Skeletmuskelmasse (kg)',
  pbf_percent: 'Kropsfedt (%)',
  target_weight: 'Målvægt',
  fat_control: 'Fedtkontrol',
  muscle_control: 'Muskelkontrol',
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
