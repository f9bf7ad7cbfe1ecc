/**
 * Empty English user data table; its type asks for no keys.
 */
export const userData = {};
