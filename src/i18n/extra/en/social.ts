/**
 * English texts for profiles and friends. The export is named feed, so importers must ask for that
 * name.
 */
export const feed = {
  profile_of: 'Profile of {{name}}',
  picture_of: 'Picture {{number}} of {{total}}',
  no_matches: 'No one found',
  no_matches_hint: 'Check the spelling, or try another name.',
  no_friends: 'No friends yet',
  no_friends_hint: 'Search for people you train with, and follow them to see their workouts.',
  no_comments: 'No comments yet',
  no_boosts: 'No boosts yet',
  rank: 'Rank {{rank}}',
};
