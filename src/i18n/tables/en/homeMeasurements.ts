/**
 * Supplies the English texts for InBody measurements: headings, explanations, short labels and
 * units. A key ending in _info explains the heading of the same name, so segmental_analysis_info
 * belongs to segmental_analysis. Some measures come in a short and a long form, as with smm for
 * 'SMM' and smm_kg for 'Skeletal muscle mass (kg)'. of_100_points begins with a slash so that it
 * can follow a score, as in 82/100 points. Figures in the explanations, such as a visceral fat
 * level below 10, are wording only and set no limit for how a value is judged.
 */
export const homeMeasurements = {
  inbody_result_title: 'InBody measurement',
  inbody_score: 'InBody score',
  of_100_points: '/100 points',
  inbody_id: 'InBody ID:',
  segmental_analysis: 'Segmental analysis',
  segmental_analysis_info:
    'The lean analysis shows how your lean mass is spread over your arms, legs and trunk. Use it to spot differences ' +
    'between left and right, or between upper and lower body.\n\n' +
    'The fat analysis shows how your body fat is spread over the same parts. 100% is the standard value for your ' +
    'height and gender.',
  muscle_fat_analysis: 'Muscle-fat analysis',
  muscle_fat_analysis_info:
    'Compares your weight, skeletal muscle mass (SMM) and body fat mass with the normal ranges. Together, the three ' +
    'bars show the balance between muscle and fat.',
  obesity_analysis: 'Obesity analysis',
  obesity_analysis_info:
    'BMI is based only on your height and weight. Percent body fat (PBF) shows how much of your weight is fat, which ' +
    'says more about your body composition.',
  body_composition_history: 'Body composition history',
  body_composition_history_info:
    'Shows how your weight, muscle mass and body fat have changed from scan to scan. Scan at the same time of day ' +
    'for the fairest comparison.',
  visceral_fat_level: 'Visceral fat level',
  visceral_fat_level_info:
    'An estimate of the fat around the organs in your abdomen. A level below 10 is considered healthy.',
  weight_control: 'Weight control',
  weight_control_info: 'Suggests how much fat and muscle to gain (+) or lose (-) to reach a balanced body composition.',
  lean_analysis: 'Lean analysis',
  fat_analysis: 'Fat analysis',
  left: 'LEFT',
  right: 'RIGHT',
  weight: 'Weight',
  smm: 'SMM',
  body_fat_mass: 'Body fat mass',
  kg_parenthesis: '(kg)',
  bmi: 'BMI',
  pbf: 'PBF',
  body_mass_index: 'Body mass index',
  percent_body_fat: 'Percent body fat',
  weight_kg: 'Weight (kg)',
  smm_kg: 'Skeletal muscle mass (kg)',
  pbf_percent: 'Percent body fat (%)',
  target_weight: 'Target weight',
  fat_control: 'Fat control',
  muscle_control: 'Muscle control',
  pounds: 'lb',
  stones: 'st',
  kg: 'kg',
  value_descriptor: {
    under: 'Under',
    normal: 'Normal',
    over: 'Over',
    low: 'Low',
  },
};
