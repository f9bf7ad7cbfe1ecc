export const signIn = {
  gender_required: 'Choose a gender.',
  birth_date_in_future: 'The birth date cannot be in the future.',
  brekko_id_not_connected: 'Your Brekko ID is not connected yet. Please try again in a moment.',
};
