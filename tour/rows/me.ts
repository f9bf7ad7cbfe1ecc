import type { ConnectionItem } from '@/features/me/connections';
import type { TourRow, TourStore } from '../types';

const connection =
  (id: ConnectionItem['id']) =>
  async ({ getState }: TourStore) => {
    const { connectionItems } = await import('@/features/me/connections');
    const item = connectionItems(getState().home.user).find((one) => one.id === id);
    if (!item) throw new Error(`There is no service "${id}"`);
    return { item };
  };

export const me: TourRow[] = [
  { name: 'connections', edition: 'pelno', route: 'connections', shows: 'Polar' },
  {
    name: 'connection-new',
    edition: 'pelno',
    route: 'connectionDetails',
    params: connection('runkeeper'),
    shows: 'Accept the above',
  },
  {
    name: 'connection-fitbit',
    edition: 'pelno',
    route: 'connectionDetails',
    params: connection('fitbit'),
    shows: 'Import steps',
  },
  {
    name: 'gym-connection',
    edition: 'sorvik',
    route: 'gym_connection',
    params: { gymId: 37 },
    shows: 'User name',
    byLabel: true,
  },
  {
    name: 'gym-connected',
    edition: 'sorvik',
    route: 'gym_connection',
    params: async ({ dispatch }) => {
      const { connectToGym, triggerImports } = await import('@/store/home/imports/actions');
      await dispatch(connectToGym(37, 'me', 'demo-password'));
      await dispatch(triggerImports());
      return { gymId: 37 };
    },
    shows: 'You are connected to Sorvik',
  },
];
