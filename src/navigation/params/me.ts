import type { TestNotation, TestValue } from '@/api/diary/records';
import type { MeasureSummary } from '@/api/statistics/records';
import type { ConnectionItem } from '@/features/me/connections';
import { type Id, type Nested, route } from '../route';
import type { Editor } from './diary';

export const meRoutes = {
  meScene: route(),
  statsScene: route<{ initialTab?: number } | undefined>(),
  healthResults: route(),
  connections: route(),
  /** The Me tab, and the Me page inside the training stacks. */
  me: route<Nested | undefined>(),
  measurements: route<Editor | undefined>(),
  /** A measure of the body, or a value of a test. */
  measurementDetails: route<{ measurement: MeasureSummary | TestValue }>(),
  exerciseStats: route(),
  inbodyMeasurement: route<{ data: TestNotation }>(),
  connectionDetails: route<{ item: ConnectionItem }>(),
  gym_connection: route<{ gymId?: Id } | undefined>(),
};
