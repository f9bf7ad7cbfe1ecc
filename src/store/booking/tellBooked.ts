import { strings } from '@/i18n/strings';
import { showMessage } from '../dialogs';

/**
 * Of a place in a class or its queue. Its page shows that by itself, but whoever has left it while the answer got lost
 * would go on believing that nothing came of it.
 */
export const tellBooked = (isQueued: boolean, name?: string): void =>
  showMessage(strings(isQueued ? 'vdl.booking.queued' : 'vdl.booking.booked'), name);
