/*
 * Links the member's account at a gym, and returns booking credentials where the gym uses BRP.
 */
import { path } from '../encoding';
import { command } from '../request';
import type { GymConnection } from './records';

export const ConnectToGymService = {
  connect: (locationId: number, username: string, password: string) =>
    command<GymConnection>('CONNECT_TO_GYM', 'post', path`v3/importlocation/${locationId}/connect`, {
      form: { username, password },
    }),
};
