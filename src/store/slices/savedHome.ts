import { PAGED_LISTS } from '../diary/state';
import type { Conversation } from '../inbox/conversation';
import type { HomeState } from './home';

/** Enough to look at without a connection. With one, a list loads anew when it is opened. */
const MOST_SAVED = 50;

/** A schedule is saved whole or not at all: one without its later weeks would tell the member that they are empty. */
const LONGEST_SCHEDULE = 200;

/** Where the older messages start, the next load tells. */
const shortConversation = ({ messages, messages_count }: Conversation): Conversation => ({
  messages: messages.slice(0, MOST_SAVED),
  messages_count,
});

/** As it is written to the device: a long value slows every start, and Android cannot read it back at all. */
export function savedHome(home: HomeState): HomeState {
  const long = PAGED_LISTS.filter((list) => home[list].length > MOST_SAVED);
  const ends = long.flatMap((list) => [
    [list, home[list].slice(0, MOST_SAVED)],
    [`${list}NextOffset`, null],
  ]);
  const conversations = Object.entries(home.chatMessages).map(([id, held]) => [
    id,
    held.messages.length > MOST_SAVED ? shortConversation(held) : held,
  ]);
  const schedules = Object.entries(home.schedules).filter(
    ([, held]) => !held?.entries || held.entries.length <= LONGEST_SCHEDULE,
  );
  return {
    ...home,
    ...Object.fromEntries(ends),
    chatMessages: Object.fromEntries(conversations),
    schedules: Object.fromEntries(schedules),
  };
}
