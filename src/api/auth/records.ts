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

/** One of the local associations that a Marvo member belongs to. */
export interface AssociationRecord {
  id: number;
  name: string;
  type: string;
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
