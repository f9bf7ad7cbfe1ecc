import type { ConversationPage, ServerMessage } from '@/api/inbox/records';
import type { Offset } from '../../paging';

export interface ChatMessageRecord {
  /** Missing on a placeholder. */
  id?: number;
  createdAt: string;
  user: { id?: number; name?: string; avatar?: string | null; image?: string | null };
  text: string;
  images?: { smallUrl: string; mediumUrl: string; largeUrl: string; width: number; height: number }[];
  /** Shown while it is being sent, until the next load brings the stored message. */
  placeholder?: true;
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

/** The conversation after a page has arrived. Start 0 is the newest page. */
export function withMessages(held: Conversation | undefined, page: ConversationPage, start: number, replace: boolean) {
  const { messages_count, next_start = null } = page;
  const arrived = page.messages.map(toChatMessage);
  if (!held || (start === 0 && replace)) return { messages: arrived, next_start, messages_count };

  const kept = held.messages.filter(({ placeholder }) => !placeholder);
  const keptIds = new Set(kept.map(({ id }) => id));
  const unseen = arrived.filter(({ id }) => !keptIds.has(id));
  if (start > 0) return { messages: [...kept, ...unseen], next_start, messages_count };

  // A poll must not send the paging back to pages that are held already.
  const older = held.next_start === undefined ? next_start : held.next_start;
  return { messages: [...unseen, ...kept], next_start: older, messages_count };
}
