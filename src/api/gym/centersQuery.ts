/*
 * Types and asks for the list of gyms offered to one member. TypeScript does not compare `Center`
 * with the query's text, so a field added to one must be added to the other.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';

/** One of the chain's gyms. */
export interface Center
  extends Record<'centerId' | 'name' | 'webName' | 'city', string>,
    Record<`has${'Gt' | 'Bia' | 'OutdoorRoom' | 'Pt' | 'StartInstructor' | 'StartPt'}`, boolean> {
  /** A two-letter code. */
  country: string;
  outdoorCenter: boolean;
  showInCenterSelection: boolean;
}

/**
 * The whole list can be null, which is not the same as an empty one.
 */
export const CENTERS_QUERY: TypedDocumentNode<
  { userCenters: Center[] | null },
  { externalId: number | string | null }
> = gql`
  query CentersQuery($externalId: Int!) {
    userCenters(externalId: $externalId) {
      centerId
      city
      country
      hasGt
      hasBia
      hasOutdoorRoom
      hasPt
      hasStartInstructor
      hasStartPt
      name
      outdoorCenter
      webName
      showInCenterSelection
    }
  }
`;
