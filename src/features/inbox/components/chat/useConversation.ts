import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { onAppStateChange } from '@/platform/appState';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadConversation, readConversation } from '@/store/inbox/chat';
import type { ChatMessageRecord } from '@/store/inbox/conversation';
import { usePagedLoad } from '@/ui/lists/usePagedLoad';

const POLL_MS = 10_000;

const none: readonly ChatMessageRecord[] = [];

/** The messages with another member, kept current while the screen is in front, and the states of a `Chat`. */
export function useConversation(userId: number) {
  const dispatch = useAppDispatch();
  const held = useAppSelector((state) => state.home.chatMessages[userId]);
  const outgoing = useAppSelector((state) => state.social.outgoing[userId]) ?? none;
  const outgoingIds = useAppSelector((state) => state.social.outgoingIds);
  const isFocused = useIsFocused();
  const paging = usePagedLoad(
    held?.next_start,
    (start) => (start ? dispatch(loadConversation(userId, start)) : dispatch(readConversation(userId, true))),
    userId,
  );

  const read = useEffectEvent(async () => {
    const arrived = await dispatch(readConversation(userId));
    // The connection is back, so the note about the failure can go.
    if (arrived && paging.refreshFailed) void paging.onRefresh();
  });

  useEffect(() => {
    if (!isFocused) return;
    let isActive = true;
    const timer = setInterval(() => isActive && void read(), POLL_MS);
    const stopWatchingApp = onAppStateChange((state) => {
      isActive = state === 'active';
      if (isActive) void read();
    });
    return () => {
      clearInterval(timer);
      stopWatchingApp();
    };
  }, [isFocused]);

  const messages = held?.messages ?? none;
  return {
    messages: outgoing.length > 0 ? [...outgoing, ...messages] : messages,
    /** A message that arrives keeps its row, which would otherwise fade in again. */
    rowOf: ({ id }: ChatMessageRecord) => outgoingIds[id] ?? id,
    paging,
  };
}
