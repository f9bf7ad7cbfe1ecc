/**
 * Supplies the English texts for a first-time guide, from the welcome through codes, personal
 * details and notifications to goals, interests, level and equipment. Later steps have nested
 * objects, and goals.top_three, interests.chosen and equipment.chosen each pair a header with
 * selection_empty for when nothing is picked. {{step}} and {{steps}} differ by one letter: 2 and 9
 * give 'Step 2 of 9'. The key length means body height, in both placeholders.length and
 * errors.length_digits. The locations_ keys are about connecting a booking account, while location
 * asks where someone likes to exercise. The units kg and cm are fixed in the labels, so entered
 * numbers are meant in those units.
 */
export const onboarding = {
  welcome: 'Welcome!',
  first: 'We are happy to have you with us on this journey!',
  middle: 'A few quick questions will help us make the app fit you and your training.',
  second: 'Onwards, upwards!',
  code_title: 'Do you have a code?',
  code_description: 'If you have a code activate it here.',
  code_activated: 'Activated codes',
  about_you_header: 'Tell us a bit about yourself.',
  about_you_body: 'We use your height and weight to work out your BMI and the calories you burn.',
  personal_header: 'Make your app more personal',
  personal_body: 'Add your name and a picture so that your friends can find you.',
  add_profile_image: 'Add image',
  push_title: 'Why should I approve push notifications?',
  push_description:
    'We let you know when a friend boosts or comments on your training.\n\n' +
    'You also hear right away when your coach writes or something happens in your groups and challenges.\n\n' +
    "You can turn notifications off at any time in your phone's settings.",
  allow: 'Allow notifications',
  skip: 'Skip this',
  locations_title: 'Connect',
  locations_description:
    'Connect your account with the e-mail and password you use in our booking app, and your training is logged ' +
    'automatically.\n\n' +
    'The front desk is happy to help. You can also connect later from your profile.',
  done_title: 'All done!',
  done_description: 'You are ready to start exploring the app.',
  complete: 'Complete',
  steps: 'Step {{step}} of {{steps}}',
  placeholders: {
    birth_date: 'Birthday',
    weight: 'Weight (kg)',
    length: 'Height (cm)',
    firstName: 'First name',
    lastName: 'Last name',
  },
  save_button: {
    next: 'Next',
    saving: 'Saving...',
    save: 'Save',
  },
  errors: {
    weight_digits: 'Weight has to be digits.',
    length_digits: 'Height has to be digits.',
  },
  location: {
    heading: 'Where do you like to exercise?',
    paragraph: 'Select one or more locations',
    home: 'Home',
    outside: 'Outside',
    gym: 'The gym',
  },
  goals: {
    header: 'What are your goals?',
    body: 'Choose the goals that matter most to you.',
    top_three: {
      header: 'Your goals',
      selection_empty: 'You have not selected any goals',
    },
  },
  interests: {
    heading: 'What type of training are you interested in?',
    paragraph: 'Choose activities that you enjoy or would like to try.',
    chosen: {
      header: 'Your selected interests',
      selection_empty: 'You have not selected any interests',
    },
    search: 'Search for an activity',
  },
  levels: {
    heading: 'How is your exercise level today?',
    paragraph: 'Choose the level that describes you best.',
  },
  amount: {
    heading: 'Tell us about your background.',
    paragraph: 'Your answers help us suggest training that fits your week.',
    durations: 'How long can a workout be?',
    frequencies: 'How many times per week do you want to exercise?',
  },
  equipment: {
    heading: 'What kind of equipment do you have access to?',
    paragraph: 'Choose everything that you can train with.',
    chosen: {
      header: 'Your selected equipment',
      selection_empty: 'You have not selected any equipment',
    },
    search: 'Search for equipment',
  },
  generating: {
    heading: 'Setting up the store according to your choices!',
    body: 'You can change your choices at any time.\nJust open the three-dot menu in the store.',
  },
};
