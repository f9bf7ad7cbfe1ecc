/*
 * Norwegian texts for profiles, friends, comments and boosts, exported as feed.
 */
import type { feed as english } from '../en/social';

/**
 * picture_of takes the position first and the total second: "Bilde 2 av 5".
 */
export const feed: typeof english = {
  profile_of: 'Profilen til {{name}}',
  picture_of: 'Bilde {{number}} av {{total}}',
  no_matches: 'Fant ingen',
  no_matches_hint: 'Sjekk stavemåten, eller prøv et annet navn.',
  no_friends: 'Ingen venner ennå',
  no_friends_hint: 'Søk etter noen du trener med, og følg dem for å se øktene deres.',
  no_comments: 'Ingen kommentarer ennå',
  no_boosts: 'Ingen booster ennå',
  rank: 'Rangering {{rank}}',
};
