/*
 * Keeps the older socket open for a gamified user with a token and shows a popup for each kind of
 * success it reports, next to the guide if the store holds a tutorial. Events fill the popups
 * state, which has one place per kind. Dismissing a popup reloads the user, and its closing
 * empties the place again.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { openOlderSocket } from '@/api/gamification/olderSocket';
import type { Reward } from '@/api/gamification/records';
import { loadTutorial, loadZezoMission } from '@/store/gamification/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadUser } from '@/store/user/actions';
import { selectUser } from '@/store/user/selectors';
import { Guide } from './Guide';
import { type Reached, ReachedPopup } from './ReachedPopup';

/**
 * An empty object still shows a popup. Only undefined means that there is none.
 */
interface Popup {
  level?: number;
  rewards?: Reward[];
}

/** From the bottom up, when several show at once. */
const layers: Reached[] = ['level', 'mission', 'objective'];

/** Celebrates levels and missions as the older socket tells of them, and leads new players through the tutorials. */
export function ZezoLvlUpOverlayView() {
  const dispatch = useAppDispatch();
  const { gamified, token } = useAppSelector(selectUser).zezo;
  const tutorial = useAppSelector((state) => state.home.tutorial);
  const [popups, setPopups] = useState<Partial<Record<Reached, Popup>>>({});
  // Called without a popup, it clears that kind. A second event of the same kind replaces the
  // first, while the other kinds stay as they are.
  const show = (reached: Reached, popup?: Popup) => setPopups((held) => ({ ...held, [reached]: popup }));

  const open = useEffectEvent(() =>
    openOlderSocket(token, {
      onEvent({ name, data }) {
        if (name === 'level' && data.levelUp) show('level', data);
        if (name !== 'mission') return;
        // A completed mission with no reward given counts as 0 points. A mission event that is not
        // completed is shown as an objective.
        if (data.completed) show('mission', { rewards: [{ currency: 'xp', amount: data.reward ?? 0 }] });
        else show('objective', {});
        // Runs for completed missions and objectives alike, so the stored mission keeps up with
        // both.
        void dispatch(loadZezoMission());
      },
    }),
  );
  useEffect(() => {
    if (!gamified) return;
    // The tutorial needs no token, only the socket does.
    void dispatch(loadTutorial());
    // What open returns closes over this token's socket and serves as the effect's cleanup.
    return token ? open() : undefined;
  }, [dispatch, gamified, token]);

  if (!gamified) return null;
  return (
    <>
      {tutorial ? <Guide key={tutorial.id} tutorial={tutorial} /> : null}
      {layers.map((reached) => {
        const popup = popups[reached];
        return popup ? (
          <ReachedPopup
            key={reached}
            reached={reached}
            {...popup}
            onPress={() => dispatch(loadUser())}
            onClosed={() => show(reached)}
          />
        ) : null;
      })}
    </>
  );
}
