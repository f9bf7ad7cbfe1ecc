import type { ConversationPage, ServerMessage } from '@/api/inbox/records';
import { textOf } from '@/lib/text';
import { newIn, type Offset } from '../paging';

export interface ChatPicture {
  smallUrl: string;
  mediumUrl: string;
  largeUrl: string;
  width: number;
  height: number;
}

export type MessageStatus = 'PENDING' | 'DELIVERED' | 'FAILED';

export interface ChatMessageRecord {
  /** Below zero on a message that the service has not shown yet. */
  id: number;
  createdAt: string;
  user: { id?: number; name?: string; avatar?: string | null };
  text: string;
  images?: ChatPicture[];
  /** How its sending goes; missing on what came from the service. */
  status?: MessageStatus;
}

export interface Conversation {
  /** Newest first. */
  messages: ChatMessageRecord[];
  /** Where the older messages start; missing while that is not known. */
  next_start?: Offset;
  messages_count?: number;
}

const toChatMessage = ({ id, timestamp, sender, message, images }: ServerMessage): ChatMessageRecord => ({
  id,
  createdAt: timestamp,
  user: { id: sender?.id, name: sender?.name, avatar: sender?.image },
  text: message,
  images: (images ?? []).map(({ small_url, medium_url, large_url, width, height }) => ({
    smallUrl: small_url,
    mediumUrl: medium_url,
    largeUrl: large_url,
    width,
    height,
  })),
});

/** The conversation after a page has arrived. Start 0 is the newest page. One without news leaves it untouched. */
export function withMessages(held: Conversation | undefined, page: ConversationPage, start: number, replace: boolean) {
  const { messages_count, next_start = null } = page;
  const arrived = page.messages.map(toChatMessage);
  if (!held || (start === 0 && replace)) return { messages: arrived, next_start, messages_count };

  const unseen = newIn(arrived, held.messages);
  if (start > 0) return { messages: [...held.messages, ...unseen], next_start, messages_count };

  // With nothing in common, more may have been written between the two.
  if (arrived.length > 0 && unseen.length === arrived.length) return { messages: arrived, next_start, messages_count };

  // The page brings all of the newest, so what it lacks among them has been deleted.
  const ids = new Set(arrived.map(({ id }) => id));
  const covered = next_start ? held.messages.findLastIndex(({ id }) => ids.has(id)) + 1 : held.messages.length;
  const deleted = held.messages.slice(0, covered).filter(({ id }) => !ids.has(id)).length;

  // A poll must not send the paging back to pages that are held already.
  const older = held.next_start === undefined ? next_start : held.next_start && held.next_start - deleted;
  if (unseen.length === 0 && deleted === 0 && older === held.next_start) return held;
  return { messages: [...arrived, ...held.messages.slice(covered)], next_start: older, messages_count };
}

/** A message that was on its way, and what the service calls it, if that is known. */
export interface Arrival {
  id: number;
  storedId?: number;
}

/**
 * Which of the waiting messages a newest page brings, since their answers may be late or lost. Each stored one counts
 * for one of them. Without anything held, an equal message of last week could pass for a new one.
 */
export function arrivalsOf(
  waiting: readonly ChatMessageRecord[],
  page: ConversationPage,
  held: Conversation | undefined,
): Arrival[] {
  if (!held) return [];
  const news = newIn(page.messages.map(toChatMessage), held.messages);
  const isSame = (one: ChatMessageRecord, other: ChatMessageRecord) =>
    one.user.id === other.user.id &&
    one.text.trim() === textOf(other.text).trim() &&
    !one.images?.length === !other.images?.length;
  // Of two equal ones the surer, and then the older.
  const doubts: (MessageStatus | undefined)[] = ['DELIVERED', 'PENDING', 'FAILED'];
  const surest = [...waiting].reverse().sort((a, b) => doubts.indexOf(a.status) - doubts.indexOf(b.status));
  return surest.flatMap((message) => {
    const index = news.findLastIndex((sent) => isSame(message, sent));
    return news.splice(index, index < 0 ? 0 : 1).map((sent) => ({ id: message.id, storedId: sent.id }));
  });
}
