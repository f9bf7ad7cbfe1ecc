/** The loads whose failure is told in an alert. Any other must fail without one. */
export const LOUD_LOADS: string[] = ['GET v5/user/:n/profile'];
