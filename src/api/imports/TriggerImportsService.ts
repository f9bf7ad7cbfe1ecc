/*
 * Starts the imports and returns how many entries they brought, by kind.
 */
import { path } from '../encoding';
import { request } from '../request';
import type { ImportCounts } from './records';

export const TriggerImportsService = {
  triggerImports: () => request<ImportCounts>('TRIGGER_IMPORTS', 'post', path`v3/import`),
};
