/*
 * Describes the requests that start an import and that add or remove the member's external
 * connections.
 */
import { path } from '../encoding';
import { command, request } from '../request';
import type { ImportCounts } from './importRecords';

export const TriggerImportsService = {
  triggerImports: () => request<ImportCounts>('TRIGGER_IMPORTS', 'post', path`v3/import`),

  addAppleHealthImport: () =>
    command('ADD_APPLE_HEALTH_IMPORT', 'post', path`v3/user/me/externalconnection`, {
      params: { connection: 'apple_health' },
    }),

  // Ends the connection itself, whereas `removeAllData` addresses the data under it. Both name the
  // connection in the query.
  removeImport: (connection: string) =>
    command('REMOVE_IMPORT', 'delete', path`v3/user/me/externalconnection`, { params: { connection } }),

  removeAllData: (connection: string) =>
    command('REMOVE_ALL_DATA', 'delete', path`v3/user/me/externalconnection/data`, { params: { connection } }),
};
