/**
 * Empty English table, so typeof base asks for no keys.
 */
export const base = {};
