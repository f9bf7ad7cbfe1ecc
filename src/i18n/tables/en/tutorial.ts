/**
 * Holds the English introductions to the shop, social, challenge and mission areas. >username<
 * marks where a name goes, and \n\n leaves a blank line after each opening.
 */
export const tutorial = {
  shop_text:
    'Hello >username<!\n\nThis is where you find plans and workouts. Have a look around and pick one that suits you.',
  social_text:
    'Training is more fun together!\n\nSee what your friends are up to, cheer them on and start groups of your own.',
  challenges_text: 'Ready for a challenge?\n\nJoin one here, or create your own and invite your friends.',
  mission_text: 'Welcome to your missions!\n\nPick a mission and complete its objectives, one step at a time.',
};
