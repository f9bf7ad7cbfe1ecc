import { path } from '../encoding';
import { command, request } from '../request';
import type { BrpCredentials, GymConnection } from './importRecords';

export const ConnectToGymService = {
  connect: (locationId: number, username: string, password: string) =>
    command<GymConnection>('CONNECT_TO_GYM', 'post', path`v3/importlocation/${locationId}/connect`, {
      form: { username, password },
    }),

  /** For one of the member's gyms by its id, or for a kind of connection by its name. */
  getBrpCredentials: (location: number | string) =>
    request<BrpCredentials>(
      'GET_BRP_CREDENTIALS',
      'get',
      typeof location === 'string' ? path`v3/${location}/brptoken` : path`v3/importlocation/${location}/brptoken`,
      { shape: { customer_id: 'id', access_token: 'text' } },
    ),
};
