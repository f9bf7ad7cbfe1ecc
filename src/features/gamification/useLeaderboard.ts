import { useRef, useState } from 'react';
import type { LeaderboardReply, LeaderboardRow } from '@/api/gamification/records';
import { useSubmit } from '@/lib/useSubmit';
import { showFailure } from '@/store/dialogs';
import { getZezoLeaderboard_nostate, zezoToggleLeaderboard_nostate } from '@/store/gamification/actions';
import { useAppDispatch } from '@/store/hooks';
import { type Offset, withPage } from '@/store/paging';
import { usePagedLoad } from '@/ui/lists/usePagedLoad';
import { useReturn } from '@/ui/lists/useReturn';

const PAGE = 100;

type Leaderboard = LeaderboardReply['data']['leaderboard'];

interface Held {
  leaderboard: Leaderboard;
  rows: (LeaderboardRow | null)[];
  next: Offset;
  /** Whether the member has joined. */
  userOptIn: boolean;
}

/** The places of a leaderboard, a hundred at a time, and the member's own part in it. */
export function useLeaderboard(id: string | undefined) {
  const dispatch = useAppDispatch();
  // Each has a place of its own, so that a late reply never shows under another's name.
  const [held, setHeld] = useState<Record<string, Held>>({});
  const current = id === undefined ? undefined : held[id];

  async function load(offset = 0): Promise<boolean | undefined> {
    if (id === undefined) return undefined;
    const reply = await dispatch(getZezoLeaderboard_nostate(id, PAGE, offset));
    const leaderboard = reply?.data.leaderboard;
    const season = leaderboard?.currentSeason;
    if (!leaderboard || !season) return undefined;

    const { items, total } = season.topUserStates;
    const userOptIn = season.userState?.optIn === true;
    // The platform may send fewer than it was asked for.
    const end = offset + items.length;
    const next = items.length > 0 && end < total ? end : null;
    setHeld((all) => {
      const before = all[id];
      const rows = withPage(before?.rows ?? [], before?.next ?? null, offset, items);
      return rows ? { ...all, [id]: { leaderboard, rows, next, userOptIn } } : all;
    });
    return userOptIn;
  }

  const states = usePagedLoad(
    current?.next,
    id === undefined ? null : async (offset?: number) => (await load(offset)) !== undefined,
    id,
  );

  useReturn(states.onReturn);

  const mayHaveChanged = useRef(false);

  /** The service knows one call that both joins and leaves: never two at once, and none before a lost answer is known. */
  const toggle = useSubmit(async () => {
    if (id === undefined || !current) return;
    const userOptIn = !current.userOptIn;
    if (mayHaveChanged.current) {
      const now = await load();
      if (now === undefined) return showFailure();
      mayHaveChanged.current = false;
      if (now === userOptIn) return;
    }
    const done = await dispatch(zezoToggleLeaderboard_nostate(id));
    if (done) setHeld((all) => ({ ...all, [id]: { ...(all[id] ?? current), userOptIn } }));
    const now = await load();
    mayHaveChanged.current = !done && now === undefined;
    if (!done && now !== userOptIn) showFailure();
  });

  return { ...states, ...current, toggle };
}
