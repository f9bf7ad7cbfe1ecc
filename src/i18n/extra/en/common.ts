// Texts that screens read although the English table has none, under the key paths that those screens use.
export const base = {
  no_comments: 'No comments yet',
  errors: {
    title: 'Whoops!',
    5049: 'You need an active membership to log in.',
  },
  getting_started: {
    title: 'Getting started',
    description: 'Welcome! Start with the video above, then find more to read and watch under Knowledge.',
  },
  home: {
    title: 'Welcome!',
    welcome: 'Tap here to get started',
    say_hello: 'Say hello!\nThe conversation is private.',
    account: {
      errors: {
        weight_digits: 'Must be digits.',
      },
    },
    errors: {
      upload_profile_picture: 'Failed to upload profile picture.',
    },
    product_type: {
      image: 'Image',
      torvaneapp_notation: 'Activity',
    },
    profile: {
      code_failed_missing: 'There is no such code. Check that you typed it correctly.',
      code_failed_expired: 'The code has been used or is no longer valid.',
    },
  },
  onboarding: {
    placeholders: {
      gender: 'Gender',
    },
  },
  vdl: {
    booking: {
      leave_queue: 'Leave the queue',
    },
  },
  workout: {
    activity_reps: 'Quantity',
    feeling: 'Feeling',
    engagement: 'Engagement',
  },
};
