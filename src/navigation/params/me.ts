import type { ConnectionItem } from '@/features/me/connections';
import { type Id, type Nested, route } from '../route';

export const meRoutes = {
  meScene: route(),
  statsScene: route(),
  healthResults: route(),
  connections: route(),
  /** The Me tab, and the Me page inside the training stacks. */
  me: route<Nested | undefined>(),
  measurements: route<object | undefined>(),
  measurementDetails: route<object>(),
  exerciseStats: route<object | undefined>(),
  inbodyMeasurement: route<object>(),
  connectionDetails: route<{ item: ConnectionItem }>(),
  gym_connection: route<{ gymId?: Id } | undefined>(),
};
