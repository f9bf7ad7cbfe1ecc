import { onSessionEnd } from '@/api/session';
import { onAppReturn } from '@/platform/appReturn';
import { onReconnected } from '@/platform/network';

/** How to end the wait for an answer, by the class. */
const waits = new Map<string, () => void>();

/** For another press on the same class, which brings an answer of its own. */
export function stopLooking(classId: string): void {
  waits.get(classId)?.();
  waits.delete(classId);
}

onSessionEnd(() => [...waits.keys()].forEach(stopLooking));

/**
 * For who was told that a booking has failed, though it may have worked: looks once more, and then at each return and
 * reconnection until there is an answer. `look` gives null for no booking, and undefined without an answer.
 */
export function lookLater<Booking extends object>(
  classId: string,
  look: () => Promise<Booking | null | undefined>,
  onFound: (booking: Booking) => unknown,
): void {
  const tryAgain = async () => {
    const booking = await look();
    if (booking === undefined || waits.get(classId) !== stop) return;
    stopLooking(classId);
    if (booking) onFound(booking);
  };
  const stops = [onReconnected(tryAgain), onAppReturn(tryAgain)];
  const stop = () => {
    for (const end of stops) end();
  };
  stopLooking(classId);
  waits.set(classId, stop);
  void tryAgain();
}
