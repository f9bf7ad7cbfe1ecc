/**
 * Groups two independent sections of English texts, one for linked health services and one for
 * InBody measurements. homeConnections.ts and homeMeasurements.ts export objects with the same
 * names, keys and wording, yet they are separate objects, so an edit here does not reach them and
 * both places must change to stay alike. In the consent texts, the names inside {{ }} are
 * placeholders and must survive rewording. The default text uses {{service}} twice, once for the
 * connection and once for the account, while the runkeeper text writes the name out. The blank
 * lines made by \n\n set off what is fetched, the privacy policy and how to disconnect.
 */
export const homeConnections = {
  title: 'Connections',
  imports: 'Imports',
  connect: 'Connect',
  connected: 'Connected',
  apple_health_title: 'Apple Health',
  apple_health: 'Import your health and activity data from Apple Health.',
  google: 'Import your activity data from Google Fit.',
  runkeeper: 'Import your runs and other workouts from Runkeeper.',
  fitbit: 'Import your steps and weight from Fitbit.',
  garmin: 'Import the activities that you record with your Garmin.',
  withings: 'Import data from your Withings scale or activity tracker.',
  mapmyfitness: "Import your workouts from Under Armour's apps.",
  polar: 'Import the workouts that you record with your Polar.',
  autosync_workouts: 'Import workouts',
  autosync_weight: 'Import weight',
  autosync_steps: 'Import steps',
  autosync_nutrition: 'Import nutrition',
  remove_title: 'Remove connection',
  remove_text: 'Do you want to remove the connection? Nothing new will be imported from this service.',
  consent: {
    consent_approval: 'Accept the above',
    services: {
      default:
        'By connecting to {{service}}, you allow {{appname}} to fetch and manage the data from your {{service}} ' +
        'account and devices.\n\n' +
        'Your data is handled according to our privacy policy: {{policylink}}\n\n' +
        'You can turn the connection off at any time.',
      fitbit:
        'By connecting to Fitbit, you allow {{appname}} to fetch and manage the data from your Fitbit account and ' +
        'devices. We fetch your steps and your body weight notes.\n\n' +
        'Your data is handled according to our privacy policy: {{policylink}}\n\n' +
        'You can turn the connection off and delete the imported data at any time.',
      runkeeper:
        'By connecting to Runkeeper, you allow {{appname}} to fetch and manage the data from your Runkeeper account ' +
        'and devices.\n\n' +
        'Your data is handled according to our privacy policy: {{policylink}}\n\n' +
        'You can turn the connection off and delete the imported data at any time.',
      garmin: '',
      withings: '',
      mapmyfitness: '',
      polar: '',
      apple_health: '',
      googlefit: '',
    },
    settings: {
      title: 'Import settings',
      description: 'Choose what to import automatically.',
      description_no_settings: 'Connected to {{service}}',
      delete_content: 'Clear all data',
      delete_warning: 'Everything imported from this service will be deleted. This cannot be undone.',
    },
  },
};

/**
 * The unit is part of the text in labels such as weight_kg, 'Weight (kg)', so these fit only
 * values already in kilograms; pounds, stones and kg are bare units to put beside a number.
 * Percent body fat has three forms: pbf gives 'PBF', percent_body_fat the full name, and
 * pbf_percent the full name with the percent sign. segmental_analysis_info explains the lean and
 * the fat analysis in one string, split by \n\n, although lean_analysis and fat_analysis have
 * headings of their own. value_descriptor keeps the words for judging a value in a nested object,
 * with both under and low for the lower side.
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
