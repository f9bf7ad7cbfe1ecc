import { useEffect, useState } from 'react';
import { onAppStateChange } from '@/platform/appState';
import { memberTexts } from '@/platform/memberTraces';
import { loadPasscode_nostate } from '@/store/gym/door';
import { useAppDispatch } from '@/store/hooks';

const RENEW_MS = 20_000;

/** The member scans the door's code, or shows their own. */
export type WayIn = 'scan' | 'show';

interface Pass {
  passcode?: string;
  hasDoorCheckIn?: boolean;
  /** How often in a row it could not be renewed. */
  misses: number;
}

/**
 * The way in that is on the screen; none until the chain has once said which comes first. The member's own passcode is
 * renewed for as long as it shows, and forgotten when it no longer does or the app is left.
 */
export function useMemberQr() {
  const dispatch = useAppDispatch();
  const [chosen, choose] = useState<WayIn>();
  const [{ passcode, hasDoorCheckIn, misses }, setPass] = useState<Pass>({ misses: 0 });
  const [attempt, setAttempt] = useState(0);

  const ways: WayIn[] = hasDoorCheckIn ? ['scan', 'show'] : ['show', 'scan'];
  const isKnown = hasDoorCheckIn !== undefined || misses > 0;
  const way = chosen ?? (isKnown ? ways[0] : undefined);
  const isScanning = way === 'scan';

  // On a slow connection, a member who scanned last time need not wait for the same answer.
  useEffect(() => {
    const takeHeld = (held: string | null) =>
      held && setPass((pass) => ({ ...pass, hasDoorCheckIn: pass.hasDoorCheckIn ?? held === 'true' }));
    memberTexts.get('doorCheckIn').then(takeHeld, () => {});
  }, []);

  useEffect(() => {
    if (isScanning) return;
    let isCurrent = true;
    const renew = async () => {
      const reply = await dispatch(loadPasscode_nostate());
      if (reply) memberTexts.set('doorCheckIn', String(!!reply.door_checkin)).catch(() => {});
      if (!isCurrent) return;
      setPass((held) =>
        reply
          ? { passcode: String(reply.passcode), hasDoorCheckIn: !!reply.door_checkin, misses: 0 }
          : { ...held, misses: held.misses + 1 },
      );
    };
    const forget = () => setPass((held) => ({ hasDoorCheckIn: held.hasDoorCheckIn, misses: 0 }));

    void renew();
    const timer = setInterval(renew, RENEW_MS);
    const stopWatching = onAppStateChange((state) => {
      if (state === 'active') void renew();
      if (state === 'background') forget();
    });
    return () => {
      isCurrent = false;
      clearInterval(timer);
      stopWatching();
      forget();
    };
  }, [dispatch, isScanning, attempt]);

  const failed = misses >= (passcode ? 2 : 1);
  const retry = () => setAttempt(attempt + 1);
  return { ways, way, choose, pass: { passcode: failed ? undefined : passcode, failed, retry } };
}
