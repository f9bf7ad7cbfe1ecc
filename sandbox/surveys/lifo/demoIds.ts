/** What the LIFO service calls the demo member's older answers. */
export const DEMO_ANSWER = 531;
