import type { Area } from '../core/area';
import { seedLifo } from './lifo/demo';
import { lifoGraphql } from './lifo/service';
import { surveyRoutes } from './routes';

/** Tests and questionnaires. */
export const surveysArea: Area = { seed: seedLifo, api: surveyRoutes, graphql: { lifo: lifoGraphql } };
