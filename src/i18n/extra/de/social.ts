/*
 * German texts for profiles, friends, comments and boosts, with hints for empty lists.
 */
import type { feed as english } from '../en/social';

/**
 * Both numbers matter in picture_of: 2 and 5 give "Bild 2 von 5".
 */
export const feed: typeof english = {
  profile_of: 'Profil von {{name}}',
  picture_of: 'Bild {{number}} von {{total}}',
  no_matches: 'Niemand gefunden',
  no_matches_hint: 'Prüfe die Schreibweise oder versuche einen anderen Namen.',
  no_friends: 'Noch keine Freunde',
  no_friends_hint: 'Suche nach Leuten, mit denen du trainierst, und folge ihnen, um ihre Workouts zu sehen.',
  no_comments: 'Noch keine Kommentare',
  no_boosts: 'Noch keine Boosts',
  rank: 'Rang {{rank}}',
};
