import type { UserPreferences, UserProfile, UserRecord } from '@/api/user/records';
import { isRecord } from '@/lib/records';

/** Until the first load only the parts that screens cannot do without are there. */
export type HeldUser = Pick<UserRecord, 'zezo' | 'preferences' | 'image'> & Partial<UserRecord>;

const emptyUser: HeldUser = {
  image: null,
  zezo: { token: '', gamified: false },
  preferences: {
    length: null,
    show_name: false,
    show_age: false,
    show_sex: false,
    show_maps: false,
    show_training: false,
    unit_weight: '',
    unit_distance: '',
    unit_measures: '',
    reports: [],
    notification_emails: [],
    stats_json: null,
  },
};

/** Fills in what a reply or a saved copy lacks, so that no screen has to ask whether `zezo` or `preferences` exist. */
export const completeUser = (user: Partial<UserRecord>): HeldUser => ({
  ...emptyUser,
  ...user,
  zezo: { ...emptyUser.zezo, ...user.zezo },
  preferences: { ...emptyUser.preferences, ...user.preferences },
});

const UNITS = ['unit_weight', 'unit_distance', 'unit_measures'];

/** What is left of a saved record until the next one comes: 135 pounds must not pass for 135 kilograms meanwhile. */
export function withOnlyUnits(user: unknown): HeldUser {
  const preferences = isRecord(user) && isRecord(user.preferences) ? user.preferences : {};
  const units = Object.entries(preferences).filter(([name, unit]) => UNITS.includes(name) && typeof unit === 'string');
  return completeUser({ preferences: Object.fromEntries(units) as unknown as UserPreferences });
}

export const initialUserState = {
  user: emptyUser,
  userProfile: { user: { healthprofile: {} } } as UserProfile,
  /** The challenges whose privacy notice the member has confirmed. */
  challengeConsent: [] as number[],
  /** A signal, not a selection: the tab bar reads it and empties it again. */
  bottomTab: '',
};
