/** Records of the demo data that are always there. */
export const demoSocialIds = {
  /** Maja's post in the runners' group, with pictures, comments and boosts. */
  post: 601,
  /** The demo member's own post there. */
  ownPost: 602,
  /** Open, and the demo member administers it. */
  runners: 611,
  /** Restricted; the demo member takes part, and nobody has posted. */
  lifters: 612,
  /** The one that the key "ostavo" names. */
  club: 613,
  /** Restricted, and the demo member is not in it. */
  padel: 614,
  /** Open, with the demo member among some 250. */
  city: 619,
  /** Closed; those who join a challenge come in. */
  habit: 622,
  spring: 623,
  /** A workout that Maja has sent to the demo member. */
  copyRequest: 621,
} as const;
