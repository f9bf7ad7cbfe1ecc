/*
 * Holds the Swedish labels and explanations for a body composition result, as the measurements
 * part of the home section. Short labels stand beside longer texts whose keys end in _info, so
 * obesity_analysis is the heading and obesity_analysis_info explains it.
 */
import type { Section } from '@/i18n/types';

/**
 * The abbreviations SMM and PBF are labels of their own and are explained in the _info texts, so a
 * change to one needs the other. of_100_points starts with a slash to follow a number, as in
 * "82/100 poäng". Labels such as weight_kg have the unit written into them and suit values in that
 * unit alone, while weight leaves it out.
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
