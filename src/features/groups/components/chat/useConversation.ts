/*
 * Joins the stored messages of one conversation with those in outgoing, and reads the conversation
 * again every ten seconds while the screen is focused and the app active. What is returned comes
 * from the store, not from the replies.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { onAppStateChange } from '@/platform/appState';
import { loadConversation, readConversation } from '@/store/home/inbox/chat';
import type { ChatMessageRecord } from '@/store/home/inbox/conversation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { usePagedLoad } from '@/ui/lists/usePagedLoad';

const POLL_MS = 10_000;

/**
 * One shared array, so that a conversation without messages gives the same value at each render.
 */
const none: readonly ChatMessageRecord[] = [];

/** The messages with another member, kept current while the screen is in front, and the states of a `Chat`. */
export function useConversation(userId: number) {
  const dispatch = useAppDispatch();
  const held = useAppSelector((state) => state.home.chatMessages[userId]);
  const outgoing = useAppSelector((state) => state.social.outgoing[userId]) ?? none;
  const isFocused = useIsFocused();
  const paging = usePagedLoad(
    held?.next_start,
    (start) => (start ? dispatch(loadConversation(userId, start)) : dispatch(readConversation(userId, true))),
    userId,
  );

  // A tick in the background reads nothing; coming back to the app reads at once instead of
  // waiting for the next tick. Losing focus or changing userId ends both the timer and the
  // watching.
  useEffect(() => {
    if (!isFocused) return;
    let isActive = true;
    const read = () => void dispatch(readConversation(userId));
    const timer = setInterval(() => isActive && read(), POLL_MS);
    const stopWatchingApp = onAppStateChange((state) => {
      isActive = state === 'active';
      if (isActive) read();
    });
    return () => {
      clearInterval(timer);
      stopWatchingApp();
    };
  }, [dispatch, userId, isFocused]);

  const messages = held?.messages ?? none;
  return { messages: outgoing.length > 0 ? [...outgoing, ...messages] : messages, paging };
}
