import type { StatisticsCardList } from '@/resources/__base/config';
import type { Reward } from '../gamification/records';
import { day, listOf, mapOf, maybe, number, type Shape } from '../shape';

/** The member's standing on the gamification platform. */
export interface ZezoRecord {
  token: string;
  gamified: boolean;
  zezo_id?: string;
  level?: number;
  current_xp?: number;
  level_xp?: number;
  total_xp?: number;
  coins?: number;
  /** What the next level brings. */
  rewards?: Reward[];
}

/** Who may see something of the member. False until the user is loaded. */
type Audience = 'none' | 'friends' | 'all' | boolean;

export interface UserPreferences {
  /** Body height in centimetres. */
  length: number | null;
  language?: string;
  show_name: Audience;
  show_age: Audience;
  show_sex: Audience;
  show_maps: Audience;
  show_training: Audience;
  unit_weight: string;
  unit_distance: string;
  unit_measures: string;
  /** How often a report is mailed. This and the next are empty lists until the user is loaded. */
  reports: string | [];
  notification_emails: boolean | [];
  /** JSON text on the wire; parsed when the user is loaded, unless it does not parse. */
  stats_json: StatisticsCardList | string | null;
  webview_token?: string;
  brekko_id?: string;
}

/** A gym whose data can be imported once the member has signed in to it. */
export interface ImportLocation {
  id: number;
  name: string;
}

/** Values to save, by the name of a preference or of a field of the user. */
export type PreferenceValues = Readonly<Record<string, unknown>>;

export interface Preference {
  key: string;
  value: unknown;
}

/** The result of the lifestyle test. The service spells `categorys` so. */
export interface HealthProfile {
  categorys?: Record<string, { score: number; preamble: string; text: string }>;
}

/** A score that is none would spoil the whole chart. */
export const healthProfileShape: Shape<HealthProfile> = {
  categorys: maybe(mapOf({ score: number, preamble: maybe('text', ''), text: maybe('text', '') })),
};

export interface UserProfile {
  user: { healthprofile?: HealthProfile };
}

export const userProfileShape: Shape<UserProfile> = { user: { healthprofile: maybe(healthProfileShape) } };

interface ExternalConnection {
  connected?: boolean;
  preferences?: Record<string, unknown>;
}

interface ExternalConnections {
  [service: string]: ExternalConnection | undefined;
  fendra?: ExternalConnection & { external_id?: number | string };
  marvo?: ExternalConnection & {
    booking_url?: string;
    android_download_url?: string;
    ios_download_url?: string;
    association?: { brp?: unknown; support_url?: string };
  };
}

export interface UserRecord {
  id: number;
  username: string;
  firstname: string;
  lastname: string;
  email: string;
  image: string | null;
  birth_date?: string | null;
  gender?: string | null;
  country?: string | null;
  created_at?: string;
  /** There once the lifestyle test is done. */
  healthprofile?: HealthProfile;
  zezo: ZezoRecord;
  preferences: UserPreferences;
  external_connections?: ExternalConnections;
  import_locations?: ImportLocation[];
  padelrank?: { rank?: number | null };
  /** There for everyone whose training is counted. */
  statistic_summary?: unknown;
  active_crewlift?: boolean;
  show_crewlift_score?: boolean;
  /** The picture above the news, in place of the edition's own. */
  custom_home_header?: string;
  /** Only false says that the member subscribes to nothing. */
  has_subscription?: boolean;
}

export const userRecordShape: Shape<UserRecord> = {
  id: 'id',
  zezo: maybe({
    token: maybe('text'),
    level: maybe(number),
    current_xp: maybe(number),
    level_xp: maybe(number),
    total_xp: maybe(number),
    coins: maybe(number),
    rewards: maybe(listOf('record')),
  }),
  birth_date: maybe(day, null),
  preferences: maybe('record'),
  external_connections: maybe(mapOf({ preferences: maybe('record') })),
  healthprofile: maybe(healthProfileShape),
  import_locations: maybe(listOf({ id: 'id', name: 'text' }), []),
  custom_home_header: maybe('text'),
};
