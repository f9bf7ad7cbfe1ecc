/**
 * Supplies the English texts for linking health and fitness services, from describing each service
 * through consent and import settings to removal. consent.services holds agreement texts by
 * service, with default as the general wording. {{service}}, {{appname}} and {{policylink}} mark
 * values to be put in: with 'Polar' as the service, default opens 'By connecting to Polar, you
 * allow'. The fitbit and runkeeper texts name their service directly and also mention deleting
 * imported data, which default does not. Google Fit has the key google at the top level but
 * googlefit under consent.services, so one key cannot serve for both lookups.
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
