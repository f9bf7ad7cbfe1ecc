import type { Shape } from '../shape';

export interface OAuthTokenResponse {
  access_token: string;
  refresh_token: string;
  /** Milliseconds since the epoch. */
  expire_time: number;
}

/** A sign-in answers with the tokens themselves, a registration with `result.token`. */
export type TokenReply = Partial<OAuthTokenResponse> & {
  result?: Partial<OAuthTokenResponse> & { token?: Partial<OAuthTokenResponse> };
};

export const tokensIn = (reply: TokenReply): Partial<OAuthTokenResponse> | undefined =>
  [reply, reply.result, reply.result?.token].find((place) => typeof place?.access_token === 'string');

/** One of Marvo's local associations, as the service lists it. */
export interface AssociationEntry {
  id: number;
  name: string;
  /** "pelno" when the members' accounts are on the app's platform; otherwise they are in a booking system. */
  type: string;
}

export const associationShape: Shape<AssociationEntry> = { id: 'id', name: 'text' };

/** Stands for those who belong to no association. */
export const DIGITAL_ASSOCIATION_ID = 200;

/** An association as the screens pass it on. That of the digital members holds only its id. */
export interface AssociationRecord {
  id: number;
  value?: number;
  title?: string;
  type?: string;
}

export type Registration =
  | {
      email: string;
      password: string;
      association_id?: number;
      country?: string;
      postal_number?: string;
      code?: string;
    }
  | { email: string; facebook_id: string; facebook_access_token: string; facebook_expires: number }
  | { apple_identity_token: string; firstname?: string; lastname?: string };
