/**
 * Empty English feed table; its type asks for no keys.
 */
export const feed = {};
