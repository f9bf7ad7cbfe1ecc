import type { Area } from '../core/area';

/** Tests and questionnaires. */
export const surveysArea: Area = {};
