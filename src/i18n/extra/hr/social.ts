/*
 * Croatian texts for profiles, friends and comments, which table.ts files under feed rather than
 * social.
 */
import type { feed as english } from '../en/social';

/**
 * The colon in profile_of spares the inserted name the case ending that Croatian would otherwise
 * require.
 */
export const feed: typeof english = {
  profile_of: 'Profil: {{name}}',
  picture_of: 'Slika {{number}} od {{total}}',
  no_matches: 'Nitko nije pronađen',
  no_matches_hint: 'Provjeri kako je ime napisano ili pokušaj s drugim.',
  no_friends: 'Još nema prijatelja',
  no_friends_hint: 'Potraži osobe s kojima treniraš i prati ih kako bi ti se prikazali njihovi treninzi.',
  no_comments: 'Još nema komentara',
  no_boosts: 'Još nema podrške',
  rank: 'Rang {{rank}}',
};
