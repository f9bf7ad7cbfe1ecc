/*
 * Lays a queue of prizes, a floating number of points and a toast for imports over the app. Events
 * from the older socket go through overlayNews, which says what to show and which part of the
 * store to reload. Imports come another way: the parent calls onActivityImported through the ref.
 */
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { openOlderSocket } from '@/api/gamification/olderSocket';
import { loadAchievements } from '@/store/gamification/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadUser } from '@/store/user/actions';
import { selectUser } from '@/store/user/selectors';
import { type OverlayItem, overlayNews } from '../../overlayNews';
import { PointsFloater } from '../PointsFloater';
import { ImportToast } from './ImportToast';
import { OverlayQueue } from './OverlayQueue';

const RETRIES = 10;

export interface GamificationOverlay {
  /** Shows for a moment what has been imported. */
  onActivityImported(text: string): void;
}

/** Shows points, levels and prizes as the platform's older socket tells of them. Lets touches through to what it covers. */
export function GamificationOverlayView({ ref }: { ref?: Ref<GamificationOverlay> }) {
  const dispatch = useAppDispatch();
  const { id, active_crewlift, zezo } = useAppSelector(selectUser);
  const isOnboarding = useAppSelector((state) => state.auth.isOnboarding);
  const [items, setItems] = useState<readonly OverlayItem[]>([]);
  const [earned, setEarned] = useState({ points: 0, times: 0 });
  const [imported, setImported] = useState<string>();
  // The state's setter is itself the method, and as it never changes the handle is built once. The
  // text is also the toast's key: a different text starts a new toast, the same one changes
  // nothing while it shows.
  useImperativeHandle(ref, () => ({ onActivityImported: setImported }), []);

  // Asked through an effect event, so an open line follows the start and end of onboarding without
  // being reopened.
  const isDeaf = useEffectEvent(() => isOnboarding);
  const onEvent = useEffectEvent((event: Parameters<typeof overlayNews>[0]) => {
    // A level that is not loaded yet counts as 0.
    const { item, points, reload } = overlayNews(event, zezo.level ?? 0);
    if (points !== undefined) setEarned(({ times }) => ({ points, times: times + 1 }));
    if (item) setItems((held) => [...held, item]);
    if (reload === 'user') void dispatch(loadUser());
    if (reload === 'achievements') void dispatch(loadAchievements());
  });
  const open = useEffectEvent(() =>
    openOlderSocket(zezo.token, { onEvent: (event) => onEvent(event), isDeaf: () => isDeaf(), retries: RETRIES }),
  );
  // A new token for the same member leaves the line as it is. It closes when they sign out.
  const player = zezo.gamified && !active_crewlift && zezo.token ? id : undefined;
  // Tested against undefined, so an id of 0 would still count as a player. The line also closes
  // when active_crewlift is set, as there is no player then.
  useEffect(() => (player === undefined ? undefined : open()), [player]);

  // Only the first item is shown, and onSeen drops it so that the next moves up. Of three items,
  // the first two are shown with isLast false and the third with true, unless more arrive
  // meanwhile.
  const [item, ...others] = items;
  return (
    <>
      {item ? (
        <OverlayQueue item={item} isLast={others.length === 0} onSeen={() => setItems(([, ...rest]) => rest)} />
      ) : null}
      {earned.times > 0 ? <PointsFloater key={earned.times} points={earned.points} /> : null}
      {imported ? <ImportToast key={imported} text={imported} onGone={() => setImported(undefined)} /> : null}
    </>
  );
}
