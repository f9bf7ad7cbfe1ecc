/**
 * Holds the English question about how someone feels today and the labels for a bad and a good
 * answer.
 */
export const form = {
  how_are_you_feeling: 'How are you feeling today?',
  bad: 'Bad',
  good: 'Good',
};
