const NOT_ACHIEVED = ['active', 'pending', 'ended', 'failed'];

/** Whether a member's part in a goal tells that it was reached, for which the services have several words. */
export const isGoalAchieved = (status: string | undefined): boolean => !!status && !NOT_ACHIEVED.includes(status);
