/** Records of the demo data that are always there. */
export const demoSocialIds = {
  /** Maja's post in the runners' group, with pictures, comments and boosts. */
  post: 701,
  /** The demo member's own post there. */
  ownPost: 702,
  /** Open, and the demo member administers it. */
  runners: 711,
  /** Restricted; the demo member takes part, and nobody has posted. */
  lifters: 712,
  /** The one that the key "ostavo" names. */
  club: 713,
  /** Restricted, and the demo member is not in it. */
  padel: 714,
  /** A workout that Maja has sent to the demo member. */
  copyRequest: 721,
} as const;
