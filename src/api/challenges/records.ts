import type { Day } from '@/lib/days';
import type { GroupReference } from '../groups/records';
import type { SocialUser } from '../social/records';
import type { ChallengeStats } from './statsRecords';

/** Records carry numbers; links and notifications carry the same ids as text. */
export type ChallengeId = number | string;

export type ChallengeStatus = 'pending' | 'active' | 'ended' | 'achieved' | 'completed' | 'failed';

/** A type of activity that counts. Strength training may be listed without an id, and is "s" then. */
export type ActivityTypeId = number | 's';

/** The signed-in member's part in a challenge. */
export interface Participation {
  participating?: boolean;
  /** "active" while it runs. */
  status?: string;
  /** What joining asks for: "start_date" and "activities". Others mean nothing. */
  join_params: string[];
  /** The names of the activities that are suggested when joining asks for them. */
  match_activities: string[];
  /** Those that count, by their ids. Only the keys matter. */
  selected_activities?: Record<string, unknown>;
  /** A web page with the member's figures. */
  mobile_stats_url?: string;
  /** Only in a company challenge. */
  stats?: ChallengeStats;
}

/** One challenge, as lists name it. */
export interface ChallengeEntry {
  id: number;
  title: string;
  /** "company_challenge", "textgoal", which is marked as achieved by hand, or any other, whose results are measured. */
  type?: string;
  header?: string;
  badge?: string;
  status?: ChallengeStatus;
  period: { start_date: Day; end_date: Day; type?: string };
  /** The member's place; 0 before there is one. */
  result?: { position?: number };
  participants?: number;
}

export interface ChallengeRecord extends ChallengeEntry {
  /** "single" for a text goal that is either achieved or not. */
  textgoal_type?: string;
  description: string;
  round_badge?: boolean;
  /** With more than three, the third explains the choice of activities. */
  rules: string[];
  invites_enabled?: boolean;
  select_activities?: boolean;
  show_participants?: boolean;
  show_comments?: boolean;
  team_count: number;
  section_count: number;
  social_group?: GroupReference;
  coachproduct?: { id: number };
  /** The first rows of the toplist. */
  results: { data: ChallengeResultRow[] };
  participant_info: Participation;
}

export interface ChallengeListPage {
  challenges: ChallengeEntry[];
  next_offset?: number | null;
}

interface Ranked {
  /** 0 or absent while the toplist is being worked out. */
  position?: number;
  unit: string;
}

export interface ChallengeResultRow extends Ranked {
  user: SocialUser;
  /** A number, or the text "false" of a single text goal that is not achieved yet. */
  value: number | string;
  current_week_result: number;
}

/** As much of a team as its page needs to open. */
export interface TeamReference {
  id: number;
  name: string;
  initials: string;
  color?: string;
  participants?: number;
  position?: number;
  value?: number;
}

/** A team or a division of a company challenge. */
export interface ChallengeTeamRow extends TeamReference, Ranked {
  /** A team's is the share of the weekly goals that its members have reached, in per cent. */
  value: number;
}

export interface ChallengeCommentRow {
  id: number;
  comment: string;
  date: string;
  user: SocialUser;
}

export interface CampaignResultRow extends Ranked {
  user: SocialUser;
  value: number;
}

export interface CampaignWinner {
  id: number;
  position?: number;
  firstname: string;
  lastname: string;
  /** In points. */
  result: number;
  image?: string;
}

export interface CampaignWeek {
  week: number;
  results: CampaignWinner[];
}

export interface CampaignChallengeRecord {
  id: number;
  title: string;
  tagline: string;
  image?: string;
  /** Markdown, like the rules. */
  description: string;
  rules: string;
  banner?: { image?: string; title: string; text?: string; url: string };
  start_date: Day;
  end_date: Day;
  participant_info: {
    participating?: boolean;
    /** Whether the member may join now. */
    joinable?: boolean;
    current_result?: { position: number; result: number };
  };
  /** This week's leaderboard, as far as the page shows it. */
  results?: { week: number; data: CampaignResultRow[] };
  /** The weeks that are over, newest first. */
  winners: CampaignWeek[];
}
