/**
 * English texts for signing in, and the model for translations: a language typed by it must have
 * exactly these keys.
 */
export const signIn = {
  picture_body: 'Add a picture so that your friends recognize you.',
  ended_title: 'You have been logged out',
  ended_text: 'Your sign-in has run out. Please log in again.',
  gender_required: 'Choose a gender.',
  birth_date_in_future: 'The birth date cannot be in the future.',
  brekko_id_not_connected: 'Your {{name}} ID is not connected yet. Please try again in a moment.',
  no_facebook: "Facebook can't be used here, but you can continue with your e-mail.",
};
