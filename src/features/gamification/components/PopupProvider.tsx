/*
 * Queues what each logged activity has earned and shows one popup at a time, the oldest first;
 * closing it removes its list and brings up the next. The socket handler is mounted beside it,
 * only while the member is signed in and once the first paint is over.
 */
import { useEffect, useState } from 'react';
import { onSessionEnd } from '@/api/session';
import type { GrantedAchievement } from '@/api/workouts/records';
import { afterPaint } from '@/lib/afterPaint';
import { appEvents } from '@/lib/appEvents';
import { useAppSelector } from '@/store/hooks';
import { grantedAchievements } from '../grantedAchievements';
import { AchievementsPopup, ZezoSocketHandler } from '../parts';

/** Lies over the whole app: shows what a save has earned, and hosts the live events of a signed-in member. */
export function PopupProvider() {
  const isLoggedIn = useAppSelector((state) => state.auth.isLoggedIn);
  /** What each save has earned. */
  const [earned, setEarned] = useState<readonly GrantedAchievement[][]>([]);
  const [achievements] = earned;
  const [hasStarted, setHasStarted] = useState(false);

  useEffect(() => afterPaint(() => setHasStarted(true)), []);

  // The listener is registered once, so it adds through the updater: a value read from its closure
  // would stay the empty first one. An empty grant is left out, since even an empty array would
  // open a popup.
  useEffect(
    () =>
      appEvents.on('activityLogged', (reply) => {
        const granted = grantedAchievements(reply);
        if (granted.length > 0) setEarned((held) => [...held, granted]);
      }),
    [],
  );

  // What is still queued must not appear to the next member who signs in.
  useEffect(() => onSessionEnd(() => setEarned([])), []);

  return (
    <>
      {achievements ? (
        <AchievementsPopup
          achievements={achievements}
          onClose={() => setEarned((held) => held.filter((one) => one !== achievements))}
        />
      ) : null}
      {isLoggedIn && hasStarted ? <ZezoSocketHandler /> : null}
    </>
  );
}
