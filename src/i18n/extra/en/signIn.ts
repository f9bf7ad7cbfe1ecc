export const signIn = {
  gender_required: 'Choose a gender.',
  birth_date_in_future: 'The birth date cannot be in the future.',
};
