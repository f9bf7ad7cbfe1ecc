import { useEffect, useState } from 'react';
import type { GrantedAchievement } from '@/api/workouts/records';
import { appEvents } from '@/lib/appEvents';
import { notBuilt } from '@/lib/notBuilt';
import { useAppSelector } from '@/store/hooks';
import { grantedAchievements } from '../grantedAchievements';
import { AchievementsPopup } from '../parts';

const ZezoSocketHandler = notBuilt('ZezoSocketHandler');

/** Lies over the whole app: shows what a save has earned, and hosts the live events of a signed-in member. */
export function PopupProvider() {
  const isLoggedIn = useAppSelector((state) => state.auth.isLoggedIn);
  const [achievements, setAchievements] = useState<GrantedAchievement[]>([]);

  useEffect(
    () =>
      appEvents.on('activityLogged', (reply) => {
        const granted = grantedAchievements(reply);
        if (granted.length > 0) setAchievements(granted);
      }),
    [],
  );

  return (
    <>
      {achievements.length > 0 ? (
        <AchievementsPopup achievements={achievements} onClose={() => setAchievements([])} />
      ) : null}
      {isLoggedIn ? <ZezoSocketHandler /> : null}
    </>
  );
}
