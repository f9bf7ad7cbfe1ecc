/** The member's place at the gym's booking system. */
export interface BrpAccess {
  /** Empty while there is none. */
  token: string;
  customerId?: number;
}

export interface ApiHost {
  usesStagingApi(): boolean;
  /** With `renew`, the user is loaded again first, which brings a fresh token. */
  getZezoToken(renew?: boolean): Promise<string>;
  /** Renewed first, if it has run out and the edition can. */
  getBrpAccess(): Promise<BrpAccess>;
  signOut(): void;
}

let connected: ApiHost | undefined;

/** What the data layer needs of the store above it. The app hands it over at start. */
export function setApiHost(host: ApiHost): void {
  connected = host;
}

export function apiHost(): ApiHost {
  if (!connected) throw new Error('The data layer was used before connectApi');
  return connected;
}
