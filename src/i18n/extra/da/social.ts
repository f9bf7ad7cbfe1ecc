/*
 * Danish texts for profiles, their pictures and lists of friends, comments and boosts, with hints
 * for empty results.
 */
import type { feed as english } from '../en/social';

/**
 * Picture 2 of 5 reads "Billede 2 af 5".
 */
export const feed: typeof english = {
  profile_of: 'Profil for {{name}}',
  picture_of: 'Billede {{number}} af {{total}}',
  no_matches: 'Ingen fundet',
  no_matches_hint: 'Tjek stavningen, eller prøv et andet navn.',
  no_friends: 'Ingen venner endnu',
  no_friends_hint: 'Søg efter dem, du træner med, og følg dem for at se deres træning.',
  no_comments: 'Ingen kommentarer endnu',
  no_boosts: 'Ingen boosts endnu',
  rank: 'Rang {{rank}}',
};
