import type { Area } from '../core/area';
import { surveyRoutes } from './routes';

/** Tests and questionnaires. */
export const surveysArea: Area = { api: surveyRoutes };
