/*
 * Finnish texts for profiles, friends, comments and boosts, exported as feed.
 */
import type { feed as english } from '../en/social';

/**
 * picture_of puts a slash between its numbers, so picture 2 of 5 reads "Kuva 2/5".
 */
export const feed: typeof english = {
  profile_of: 'Profiili: {{name}}',
  picture_of: 'Kuva {{number}}/{{total}}',
  no_matches: 'Ketään ei löytynyt',
  no_matches_hint: 'Tarkista kirjoitusasu tai kokeile toista nimeä.',
  no_friends: 'Ei vielä kavereita',
  no_friends_hint: 'Etsi treenikavereitasi ja seuraa heitä, niin näet heidän treeninsä.',
  no_comments: 'Ei vielä kommentteja',
  no_boosts: 'Ei vielä tsemppejä',
  rank: 'Taso {{rank}}',
};
