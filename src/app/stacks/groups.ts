// Routes that belong together, for the stacks to combine.

export const activityLists = ['activities', 'planned_activities', 'missed_activities'] as const;

/** All that a card of the diary may open. */
export const diary = [
  'notation',
  'torvaneAppNotation',
  'workout',
  'measurements',
  'measurementDetails',
  'inbodyMeasurement',
  'survey',
  'lifoSurvey',
  'lifoSurveyResult',
] as const;

/** All that a card of the feed may open. */
export const feed = [
  'friend',
  'comments',
  'boosts',
  'notation',
  'workout',
  'product',
  'group',
  'challengeDetails',
  'genericWebViewScene',
] as const;

/**
 * `as const` keeps every name a literal type instead of `string`, also when the list is spread
 * into another, so a stack's rows can be checked by name.
 */
export const statistics = ['statsScene', 'statisticDetailsScene', 'testValues', 'measurementDetails'] as const;

export const coaching = [
  'active_program',
  'active_program_files',
  'active_program_details',
  'active_program_instructions',
] as const;

/**
 * `challengeDetails` is in `feed` too, so a stack that spreads both groups names it twice.
 */
export const challenge = [
  'challengeDetails',
  'crewliftParticipants',
  'challengeToplists',
  'challengeToplist',
  'challengeInviteFriends',
  'challengeMapScene',
  'challengeTeamScene',
] as const;

export const campaign = ['campaignChallenge', 'campaignChallengeResults', 'campaignChallengeWinners'] as const;

export const socialGroups = [
  'group',
  'createGroup',
  'groupInvite',
  'discoverGroups',
  'popularGroups',
  'latestGroups',
  'searchGroups',
] as const;

/** Screens spell the favourites both ways. */
export const shopPages = ['shop', 'aboutShop', 'category', 'product', 'favourites', 'favorites'] as const;

/**
 * Holds all of `shopPages`, so a page added there comes along. The rest are pages that also occur
 * in other groups, such as `workout` and `notation`.
 */
export const storePages = [
  ...shopPages,
  'featured',
  'shops',
  'search',
  'ptOnline',
  'ptOnlineProduct',
  'coach',
  'news',
  'workout',
  'notation',
  'survey',
  'genericWebViewScene',
] as const;

/**
 * `genericWebViewScene` recurs in several groups and is a global card as well.
 */
export const settings = [
  'editAccount',
  'notificationSettings',
  'deleteAccount',
  'privacySettings',
  'unitSettings',
  'receipts',
  'sendReceipts',
  'helpcenter',
  'genericWebViewScene',
  'gym_connection',
  'connections',
  'connectionDetails',
  'profile_settings',
] as const;

/**
 * These and `studioBooking` must match the route names in the studio's registry.
 */
export const studioMember = [
  'vdlMember',
  'vdlAgreement',
  'vdlAgreementPeriod',
  'vdlPayment',
  'vdlReceipts',
  'vdlHomeGym',
  'vdlSendReceipts',
] as const;

/**
 * `vdl_booking_info_lightbox` is not among them, since the root stacks present it as an overlay.
 */
export const studioBooking = [
  'vdl_booking',
  'vdl_booking_calendar',
  'vdl_filter',
  'vdl_filter_gym',
  'vdl_filter_workout_type',
  'vdl_filter_instructor',
] as const;

/**
 * Separate from `fendraBooking`, which spreads it, so that the filters can also be used alone.
 */
export const fendraFilters = [
  'fendra_filter',
  'fendra_filter_gym',
  'fendra_filter_workout_type',
  'fendra_filter_instructor',
] as const;

/**
 * Three booking routes and the four filters, seven in all.
 */
export const fendraBooking = [
  'fendra_booking',
  'fendra_my_booking',
  'fendra_booking_calendar',
  ...fendraFilters,
] as const;

export const brpFilters = ['brp_filter', 'brp_filter_gym', 'brp_filter_workout_type', 'brp_filter_instructor'] as const;

/**
 * The generic `brpBooking` stack consists of this list alone, so a route removed here is gone from
 * that stack. The calendar comes first in it.
 */
export const brpClasses = ['brp_booking_calendar', 'brp_booking', ...brpFilters] as const;

/**
 * Not part of `brpClasses`, so a stack that needs the purchase pages has to add them itself.
 */
export const brpPurchases = [
  'brp_user_terms',
  'brp_services',
  'brp_valuecards',
  'brp_service_time_finder',
  'brp_purchase_checkout',
  'brp_payment_webview',
  'brp_service_booking',
] as const;

/**
 * `marvoLanding`, with which the generic sign-in opens for that edition, is not listed here.
 */
export const marvoSignIn = [
  'startSceneMarvo',
  'loginMarvo',
  'signupMarvo',
  'signupDigitalMarvo',
  'signupCodeMarvo',
  'forgotPasswordMarvo',
] as const;

/**
 * The generic `login` stack puts its first route ahead of these, so their order does not decide
 * where the sign-in begins.
 */
export const signIn = ['login', 'signup', 'forgotPassword', 'genericWebViewScene'] as const;
