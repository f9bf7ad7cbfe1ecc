/*
 * Holds the Swedish wording for two parts of the home section: connections to outside services,
 * and body composition measurements. The two constants are independent of each other, and each is
 * typed by its own key under home, so neither is a complete section. Both are plain nested data
 * whose shape follows the English tree. A key that the English tree lacks is a type error, while a
 * key left out still compiles because every level of the type is optional.
 */
import type { Section } from '@/i18n/types';

/**
 * The nesting is part of each text's key: the delete warning is
 * home.connections.consent.settings.delete_warning, so moving a group changes the paths that
 * callers use. Under consent.services the keys are service names, with default as the general
 * wording. That wording takes the name through {{service}}, and description_no_settings uses the
 * same slot. In the long texts, a piece that ends in a space continues the sentence in the next
 * piece, and one that ends in \n\n closes a paragraph.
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

/**
 * The _info texts describe what is drawn beside them: muscle_fat_analysis_info speaks of three
 * bars, and weight_control_info of + for gaining and - for losing, so they depend on that layout
 * and sign convention. The visceral fat text gives under 10 as the healthy level in words, and
 * nothing here compares a value with it. The value_descriptor group holds the four verdict words,
 * one level deeper than the other labels.
 */
export const homeMeasurements: Section<'home'>['measurements'] = {
  inbody_result_title: 'InBody-resultat',
  inbody_score: 'InBody-poäng',
  of_100_points: '/100 poäng',
  inbody_id: 'InBody-ID:',
  segmental_analysis: 'Segmentanalys',
  segmental_analysis_info:
    'Muskelanalysen visar hur din fettfria massa är fördelad på armar, ben och bål. Den hjälper dig att upptäcka ' +
    'skillnader mellan vänster och höger eller mellan över- och underkropp.\n\n' +
    'Fettanalysen visar hur kroppsfettet är fördelat på samma delar. 100 % är standardvärdet för din längd och ditt ' +
    'kön.',
  muscle_fat_analysis: 'Muskel- och fettanalys',
  muscle_fat_analysis_info:
    'Jämför din vikt, skelettmuskelmassa (SMM) och fettmassa med normalvärdena. Tillsammans visar de tre staplarna ' +
    'balansen mellan muskler och fett.',
  obesity_analysis: 'Överviktsanalys',
  obesity_analysis_info:
    'BMI bygger bara på din längd och vikt. Fettprocenten (PBF) visar hur stor del av vikten som är fett, vilket ' +
    'säger mer om din kroppssammansättning.',
  body_composition_history: 'Kroppssammansättning över tid',
  body_composition_history_info:
    'Visar hur vikt, muskelmassa och kroppsfett har förändrats mellan mätningarna. Mät vid samma tid på dagen för ' +
    'bästa jämförelse.',
  visceral_fat_level: 'Visceralt fett',
  visceral_fat_level_info: 'En uppskattning av fettet runt organen i buken. En nivå under 10 räknas som hälsosam.',
  weight_control: 'Viktkontroll',
  weight_control_info:
    'Föreslår hur mycket fett och muskler du kan öka (+) eller minska (-) för en balanserad kroppssammansättning.',
  lean_analysis: 'Muskelanalys',
  fat_analysis: 'Fettanalys',
  left: 'VÄNSTER',
  right: 'HÖGER',
  weight: 'Vikt',
  smm: 'SMM',
  body_fat_mass: 'Fettmassa',
  kg_parenthesis: '(kg)',
  bmi: 'BMI',
  pbf: 'PBF',
  body_mass_index: 'Kroppsmasseindex',
  percent_body_fat: 'Fettprocent',
  weight_kg: 'Vikt (kg)',
  smm_kg: 'Skelettmuskelmassa (kg)',
  pbf_percent: 'Kroppsfett (%)',
  target_weight: 'Målvikt',
  fat_control: 'Fettkontroll',
  muscle_control: 'Muskelkontroll',
  pounds: 'lb',
  stones: 'st',
  kg: 'kg',
  value_descriptor: {
    under: 'Under',
    normal: 'Normal',
    over: 'Över',
    low: 'Låg',
  },
};
