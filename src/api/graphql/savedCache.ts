import { isRecord, parseJson } from '@/lib/records';
import { memberTexts } from '@/platform/memberTraces';
import { reportError } from '@/platform/reports';

const KEY = 'chainGraphqlCache';

const report = (error: unknown) => reportError('Could not store the booking cache', error);

/** The chain's bookings as last seen. Apart from the client, so that a sign-out can remove them without loading it. */
export const savedCache = {
  async read(): Promise<Record<string, unknown>> {
    const saved = parseJson(await memberTexts.get(KEY).catch(() => null));
    return isRecord(saved) ? saved : {};
  },
  write: (cache: unknown) => memberTexts.set(KEY, JSON.stringify(cache)).catch(report),
  remove: () => memberTexts.remove(KEY).catch(report),
};
