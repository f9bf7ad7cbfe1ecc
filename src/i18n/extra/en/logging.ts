export const logging = {};
