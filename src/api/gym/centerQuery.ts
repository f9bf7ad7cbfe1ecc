import { gql, type TypedDocumentNode } from '@apollo/client';
import type { Day } from '@/lib/days';
import { listOf, maybe, type Shape } from '../shape';

/** A gym as its own page shows it. */
export interface CenterDetails {
  webName: string;
  email?: string;
  phone?: string;
  url?: string;
  /** Each has the hours of the seven weekdays, from Monday. */
  timetables: { name: string; days: string[] }[];
  /** Days with hours of their own, such as holidays. */
  exceptions: { date: Day; hours: string }[];
}

interface Reply {
  center: CenterDetails;
}

export const CENTER_QUERY: TypedDocumentNode<Reply, { externalId: number; centerId: string }> = gql`
  query CenterQuery($externalId: Int!, $centerId: String!) {
    center(externalId: $externalId, centerId: $centerId) {
      webName
      email
      phone
      url
      timetables { name days }
      exceptions { date hours }
    }
  }
`;

export const centerShape: Shape<Reply> = {
  center: {
    webName: 'text',
    email: maybe('text'),
    phone: maybe('text'),
    url: maybe('text'),
    timetables: maybe(listOf({ name: 'text', days: listOf('text') }), []),
    exceptions: maybe(listOf({ date: 'text', hours: 'text' }), []),
  },
};
