/*
 * Listens on the live socket and turns its messages into store updates, popup cards and a floating
 * number of points. Once the user is gamified and has a token, one effect fetches a ticket and the
 * next opens the socket with it. Each message goes through newsIn, whose result decides what is
 * dispatched and what is queued. Cards wait in local state until useTurn grants the turn.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { getSocketTicket, openLiveSocket } from '@/api/gamification/liveSocket';
import { FENDRA, TORVANE } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { loadAchievements, setMainStreakInfo } from '@/store/gamification/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadUser } from '@/store/user/actions';
import { selectUser } from '@/store/user/selectors';
import { useTurn } from '../../useTurn';
import { newsIn, type ZezoPopupItem } from '../news';
import { PointsFloater } from './PointsFloater';
import { ZezoPopup } from './ZezoPopup';

// Torvane's GraphQL requests all go to other services.
const hasPlatform = !isWL(TORVANE);

/** Shows points and prizes as the gamification platform hands them out, for as long as it is mounted. */
export function ZezoSocketHandler() {
  const dispatch = useAppDispatch();
  const { token, gamified } = useAppSelector(selectUser).zezo;
  const mainStreakId = useAppSelector((state) => state.home.zezoMainStreak?.id);
  const [ticket, setTicket] = useState<string>();
  // Oldest first. The popup reports how many cards were seen, and that many are cut from the
  // front: with two seen out of three, the third stays.
  const [cards, setCards] = useState<readonly ZezoPopupItem[]>([]);
  const isTurn = useTurn(cards.length > 0);
  // The count is the floater's key, so 10 points twice in a row still mount a new floater each
  // time.
  const [earned, setEarned] = useState({ points: 0, times: 0 });

  useEffect(() => {
    if (!hasPlatform || !gamified || !token || ticket) return;
    // If the token changes before the first answer, two requests overlap. The first ticket to
    // arrive is kept, so the second does not reopen the socket.
    void getSocketTicket().then((given) => setTicket((held) => held ?? given));
  }, [gamified, token, ticket]);

  // As an effect event it reads the current mainStreakId without being a dependency, which would
  // reopen the socket whenever that id changed.
  const onMessage = useEffectEvent((message: string) => {
    const { hasNewAchievement, cards: added = [], points, streak } = newsIn(message);
    if (hasNewAchievement) void dispatch(loadAchievements());
    if (added.length > 0) setCards((held) => [...held, ...added]);
    if (points !== undefined && !isWL(FENDRA)) {
      setEarned(({ times }) => ({ points, times: times + 1 }));
      void dispatch(loadUser());
    }
    if (streak && streak.id === mainStreakId) dispatch(setMainStreakInfo(streak));
  });
  // What openLiveSocket returns becomes the effect's cleanup.
  useEffect(() => (ticket ? openLiveSocket(ticket, (message) => onMessage(message)) : undefined), [ticket]);

  return (
    <>
      {isTurn ? <ZezoPopup cards={cards} onClosed={(seen) => setCards((held) => held.slice(seen))} /> : null}
      {earned.times > 0 ? <PointsFloater key={earned.times} points={earned.points} /> : null}
    </>
  );
}
