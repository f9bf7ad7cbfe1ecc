/** The programs of Quillon that the demo member's letters go with, by their ids. */
export const demoLetterOrders = {
  /** In its third week. */
  running: 821,
  /** These two have ended. */
  spring: 818,
  autumn: 819,
} as const;
