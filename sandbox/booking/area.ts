import type { Area } from '../core/area';

/** The class booking system (BRP) of the gyms that have it. */
export const bookingArea: Area = {};
