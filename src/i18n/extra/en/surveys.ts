/**
 * Empty English survey table; its type asks for no keys.
 */
export const surveys = {};
