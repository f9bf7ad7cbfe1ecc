/*
 * German labels and explanations for a body composition result, forming the measurements branch of
 * the home section. A key ending in _info explains the label with the same stem, so
 * obesity_analysis_info belongs to obesity_analysis. The rest are short names for values, units,
 * body sides and ratings.
 */
import type { Section } from '@/i18n/types';

/**
 * of_100_points begins with a slash because it follows the score: 82 reads "82/100 Punkte". Some
 * labels already include their unit, as weight_kg does, while weight is bare, so pairing weight_kg
 * with kg_parenthesis would show the unit twice. The explanations use the abbreviations SMM and
 * PBF, which have to match the smm and pbf labels. Reference figures, such as a visceral fat value
 * under 10, are plain text and are not calculated here.
 */
export const homeMeasurements: Section<'home'>['measurements'] = {
  inbody_result_title: 'InBody-Ergebnis',
  inbody_score: 'InBody-Punktzahl',
  of_100_points: '/100 Punkte',
  inbody_id: 'InBody-ID:',
  segmental_analysis: 'Segmentanalyse',
  segmental_analysis_info:
    'Die Magermasseanalyse zeigt, wie sich deine Magermasse auf Arme, Beine und Rumpf verteilt. So erkennst du ' +
    'Unterschiede zwischen links und rechts oder zwischen Ober- und Unterkörper.\n\n' +
    'Die Fettanalyse zeigt, wie sich dein Körperfett auf dieselben Bereiche verteilt. 100 % ist der Normwert für ' +
    'deine Größe und dein Geschlecht.',
  muscle_fat_analysis: 'Muskel-Fett-Analyse',
  muscle_fat_analysis_info:
    'Vergleicht dein Gewicht, deine Skelettmuskelmasse (SMM) und deine Körperfettmasse mit den Normbereichen. ' +
    'Zusammen zeigen die drei Balken das Verhältnis von Muskeln und Fett.',
  obesity_analysis: 'Adipositasanalyse',
  obesity_analysis_info:
    'Der BMI beruht nur auf Größe und Gewicht. Der Körperfettanteil (PBF) zeigt, wie viel deines Gewichts Fett ist, ' +
    'und sagt mehr über deine Körperzusammensetzung aus.',
  body_composition_history: 'Verlauf der Körperzusammensetzung',
  body_composition_history_info:
    'Zeigt, wie sich Gewicht, Muskelmasse und Körperfett von Messung zu Messung verändert haben. Miss immer zur ' +
    'gleichen Tageszeit, damit die Werte vergleichbar sind.',
  visceral_fat_level: 'Viszeralfett',
  visceral_fat_level_info: 'Eine Schätzung des Fetts rund um die Bauchorgane. Ein Wert unter 10 gilt als gesund.',
  weight_control: 'Gewichtskontrolle',
  weight_control_info:
    'Empfiehlt, wie viel Fett und Muskeln du für eine ausgewogene Körperzusammensetzung aufbauen (+) oder abbauen ' +
    '(-) solltest.',
  lean_analysis: 'Magermasse',
  fat_analysis: 'Fettmasse',
  left: 'LINKS',
  right: 'RECHTS',
  weight: 'Gewicht',
  smm: 'SMM',
  body_fat_mass: 'Körperfettmasse',
  kg_parenthesis: '(kg)',
  bmi: 'BMI',
  pbf: 'PBF',
  body_mass_index: 'Body-Mass-Index',
  percent_body_fat: 'Körperfettanteil',
  weight_kg: 'Gewicht (kg)',
  smm_kg: 'Skelettmuskelmasse (kg)',
  pbf_percent: 'Körperfettanteil (%)',
  target_weight: 'Zielgewicht',
  fat_control: 'Fettkontrolle',
  muscle_control: 'Muskelkontrolle',
  pounds: 'lb',
  stones: 'st',
  kg: 'kg',
  value_descriptor: {
    under: 'Unter',
    normal: 'Normal',
    over: 'Über',
    low: 'Niedrig',
  },
};
