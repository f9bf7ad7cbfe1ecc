export const gym = {};
