import type { StatisticsCardList } from '@/resources/__base/config';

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
}

export interface UserPreferences {
  /** Body height in centimetres. */
  length: number | null;
  language?: string;
  show_name: boolean;
  show_age: boolean;
  show_sex: boolean;
  show_maps: boolean;
  show_training: boolean;
  unit_weight: string;
  unit_distance: string;
  unit_measures: string;
  reports: string[];
  notification_emails: string[];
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
  zezo: ZezoRecord;
  preferences: UserPreferences;
  external_connections?: Record<string, Record<string, unknown>>;
  import_locations?: ImportLocation[];
  active_crewlift?: boolean;
  show_crewlift_score?: boolean;
  custom_home_header?: string;
}
