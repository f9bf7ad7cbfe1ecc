/*
 * Words profiles, friend searches, empty lists and rankings of the feed in Swedish.
 */
import type { feed as english } from '../en/social';

/**
 * Placeholders are matched by name, not by position: number 2 and total 5 give "Bild 2 av 5", and
 * a translation may reorder them freely.
 */
export const feed: typeof english = {
  profile_of: 'Profil för {{name}}',
  picture_of: 'Bild {{number}} av {{total}}',
  no_matches: 'Ingen hittades',
  no_matches_hint: 'Kontrollera stavningen eller prova ett annat namn.',
  no_friends: 'Inga vänner än',
  no_friends_hint: 'Sök efter personer du tränar med och följ dem för att se deras träning.',
  no_comments: 'Inga kommentarer än',
  no_boosts: 'Inga boostar än',
  rank: 'Ranking {{rank}}',
};
