import { listOf, maybe, number, type Shape } from '../shape';
import type { TeamReference } from './records';

/** Who has won a title of the week. */
interface TitleHolder {
  id: number;
  name: string;
  image?: string;
}

export interface Milestone {
  id: number;
  name: string;
  /** HTML with the address of a picture and some paragraphs. */
  description: string;
  latitude: number;
  longitude: number;
}

export interface Journey {
  /** How much of the whole way is done. */
  percent: number;
  /** From the start to the destination. */
  milestones: Milestone[];
  current_leg: { start_milestone: Milestone; end_milestone: Milestone; percent: number };
  /** The way as an encoded polyline of precision 5. */
  map_path: string;
}

export interface TeamMember {
  user_id: number;
  name: string;
  image?: string;
  /** 0 or absent while it is being worked out. */
  position?: number;
  /** In how many weeks the goal was reached. */
  achieved_weeks: number;
  current_week: { achieved?: boolean; percent: number };
}

export interface ChallengeWeek {
  week: number;
  calendar_week: number;
  result: number;
  achieved?: boolean;
}

/** What a participant of a company challenge sees of it. Percentages count up to 100, and may pass it. */
export interface ChallengeStats {
  /** For each participant and week, in `result_unit`. */
  weekly_goal: number;
  result_unit: string;
  /** How many there are in all. */
  weeks: number;
  my_result: {
    position?: number;
    achieved_week_goals: number;
    /** Absent before the start. */
    current_week?: { week: number; result: number; percent: number };
    weeks: ChallengeWeek[];
  };
  my_team?: {
    team: { name: string; color?: string; initials: string; participants: number };
    /** The share of weekly goals that the team has reached, in per cent. */
    achieved_weeks: number;
    toplist: TeamMember[];
  };
  weekly_winners: {
    participants: { rocket?: TitleHolder; athlete?: TitleHolder };
    teams: { rocket?: TeamReference; athlete?: TeamReference };
  }[];
  map?: Journey;
}

const text = maybe('text', '');
const count = maybe(number, 0);

// A title without a winner comes with an empty id.
const person = maybe({ id: 'id', name: text, image: maybe('text') } satisfies Shape<TitleHolder>);
const team = maybe({ id: 'id', name: text, initials: text, color: maybe('text') } satisfies Shape<TeamReference>);

const milestone: Shape<Milestone> = { id: 'id', name: text, description: text, latitude: number, longitude: number };

const journey: Shape<Journey> = {
  percent: count,
  milestones: listOf(milestone),
  current_leg: { start_milestone: milestone, end_milestone: milestone, percent: count },
  map_path: text,
};

const member: Shape<TeamMember> = {
  user_id: 'id',
  name: text,
  image: maybe('text'),
  position: maybe(number),
  achieved_weeks: count,
  current_week: maybe({ percent: count }, { percent: 0 }),
};

export const statsShape: Shape<ChallengeStats> = {
  weekly_goal: count,
  result_unit: text,
  weeks: count,
  my_result: maybe(
    {
      position: maybe(number),
      achieved_week_goals: count,
      current_week: maybe({ week: number, result: count, percent: count }),
      weeks: maybe(listOf({ week: number, calendar_week: count, result: count }), []),
    },
    { achieved_week_goals: 0, weeks: [] },
  ),
  my_team: maybe({
    team: { name: text, color: maybe('text'), initials: text, participants: count },
    achieved_weeks: count,
    toplist: maybe(listOf(member), []),
  }),
  weekly_winners: maybe(
    listOf({
      participants: maybe({ rocket: person, athlete: person }, {}),
      teams: maybe({ rocket: team, athlete: team }, {}),
    }),
    [],
  ),
  map: maybe(journey),
};
