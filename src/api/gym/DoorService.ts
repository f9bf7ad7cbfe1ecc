import type { Place } from '@/lib/places';
import { path } from '../encoding';
import { command, request } from '../request';

interface Passcode {
  /** Lets its member in for a short time, so it is never stored. */
  passcode: number | string;
  /** Whether the doors have codes of their own, which the member scans. */
  door_checkin?: boolean;
}

export const DoorService = {
  getPasscode: () =>
    request<Passcode>('GET_FENDRA_PASSCODE', 'get', path`v3/fendra/user/passcode`, {
      shape: { passcode: 'id' },
      limit: 'renewal',
    }),

  open: (code: string, { latitude, longitude }: Place) =>
    command('OPEN_FENDRA_DOOR', 'post', path`v3/fendra/user/opendoor`, { form: { code, latitude, longitude } }),
};
