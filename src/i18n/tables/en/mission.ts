/**
 * Holds one English word under a key equal to the section name, so it is read as mission.mission.
 */
export const mission = {
  mission: 'Mission',
};
