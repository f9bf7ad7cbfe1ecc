/*
 * Describes the gamification platform's mission paths: what their records hold, how an answer is
 * read, and the GraphQL documents that ask for them. The types nest from path to mission to
 * objective and the shapes nest alike, so a rule set on an objective holds in every path read
 * through them. The documents share two text fragments for the fields they have in common. They
 * also ask for fields that the types do not declare, such as `currentMission`, so using one means
 * adding it to the types first.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { derived, listOf, maybe, number, type Shape } from '../shape';

// Challenges. The platform calls one a mission path: it holds missions, and they hold objectives.

export interface MissionObjectiveRecord {
  id: string;
  title: string;
  /** What has to be reached. */
  amount: number;
  description?: string | null;
  /** Absent until the member has made some progress. */
  userState?: { progress: number } | null;
}

export interface MissionRecord {
  id: string;
  title: string;
  description?: string | null;
  icon?: string | null;
  objectives: { items: MissionObjectiveRecord[] };
}

export interface MissionPathRecord {
  id: string;
  /** The picture at the head of its page. */
  icon?: string | null;
  /** Absent when the member has no part in it. */
  userState?: { completedAt?: string | null } | null;
  missions: { items: MissionRecord[] };
}

const objectiveShape: Shape<MissionObjectiveRecord> = {
  title: 'text',
  amount: number,
  userState: maybe({ progress: number }),
};

/**
 * A missing title reads as an empty one and missing objectives as an empty list, so code that
 * walks `objectives.items` needs no check for null. The list of missions on a path has no such
 * fallback.
 */
const missionShape: Shape<MissionRecord> = {
  title: maybe('text', ''),
  description: maybe('text'),
  objectives: maybe({ items: listOf(objectiveShape) }, { items: [] }),
};

export const missionPathShape: Shape<MissionPathRecord> = {
  id: 'id',
  userState: maybe({ completedAt: maybe('text') }),
  missions: { items: listOf(missionShape) },
};

/**
 * Plain text, spliced into the documents below before they are parsed, so a change here alters all
 * of them. It asks for at most 25 objectives of a mission.
 */
const described = 'objectives(take: 25) { items { id title amount description userState { progress } } }';
const about = 'id title description icon progressableTo progressableFrom userState { userId completedAt }';

interface MissionPaths {
  total: number;
  items: MissionPathRecord[];
  /** How many came, with those that could not be read. */
  count: number;
}

interface MissionPathPage {
  missionPaths: MissionPaths;
}

/**
 * The count is taken from the entries as they came. If ten come and one cannot be read, `items`
 * holds nine and `count` is 10, so the next `skip` has to grow by 10: growing it by nine would
 * fetch one entry twice.
 */
export const missionPathsShape: Shape<MissionPathPage> = {
  missionPaths: derived<MissionPaths>({ total: number, items: listOf(missionPathShape) }, ({ items }) => ({
    count: items?.length ?? 0,
  })),
};

export const GET_MISSIONS: TypedDocumentNode<MissionPathPage, { take: number; skip: number }> = gql`
  query GetMissionPaths($take: Int!, $skip: Int!) {
    missionPaths(take: $take, skip: $skip) {
      total
      items {
        ${about}
        missions(take: 10) { items { title missionNumber id description icon customFields ${described} } }
        currentMission {
          id
          title
          missionNumber
          customFields
          objectives(take: 25) { items { id title amount userState { progress } } }
          rewards { amount }
        }
      }
    }
  }
`;

export const GET_MISSION: TypedDocumentNode<{ missionPath: MissionPathRecord | null }, { id: string }> = gql`
  query GetMissionPath($id: UUID!) {
    missionPath(id: $id) {
      ${about}
      missions(take: 10) { items { title missionNumber id description icon ${described} } }
      currentMission { id title description icon missionNumber customFields ${described} rewards { amount } }
    }
  }
`;

/** @public For a page of one mission. */
export const GET_MISSION_ITEM: TypedDocumentNode<{ mission: MissionRecord | null }, { id: string }> = gql`
  query GetMission($id: UUID!) {
    mission(id: $id) { title missionNumber id description icon ${described} userState { userId completedAt } }
  }
`;

/**
 * The mutation selects no fields of its result, so the path's new state does not come back with
 * it. Whatever shows the path has to ask again.
 */
export const RESET_MISSION: TypedDocumentNode<
  { missionPathUserStateReset: unknown },
  { userId: string; pathId: string }
> = gql`
  mutation ResetMission($userId: UUID!, $pathId: UUID!) {
    missionPathUserStateReset(userId: $userId, pathId: $pathId)
  }
`;
