/*
 * Answers the inbox calls from the arrays in db: unread counts, notifications, private
 * conversations and the member's coaches. The arrays are kept newest first, and both the paging
 * and the choice of a conversation's last message rest on that order. Reading is not free of
 * effects: fetching notifications or a conversation clears unread marks, so the next count is
 * lower. A new message goes into the same array for both sides and also raises a notification
 * through notify.
 */
import type {
  ConversationPage,
  MessageInboxRecord,
  NotificationPage,
  ServerMessage,
  UnreadCounts,
} from '@/api/inbox/records';
import type { Area } from '../core/area';
import { type Db, nextId } from '../core/db';
import { found } from '../core/refusal';
import { storeUpload } from '../media/addresses';
import { seedInbox } from './seed';
import { messagesBetween, notify, type StoredMessage, senderOf, timestampOf } from './store';

const PAGE = 10;

/** Of the drawn photos; nobody measures what is uploaded. */
const sizeOf = (picture: string) => ({ width: picture.includes('/photo/') ? 1200 : 800, height: 800 });

const toServerMessage = (db: Db, { id, from, timestamp, text, picture }: StoredMessage): ServerMessage => ({
  id,
  timestamp,
  sender: senderOf(db, from),
  message: text,
  images: picture ? [{ small_url: picture, medium_url: picture, large_url: picture, ...sizeOf(picture) }] : [],
});

export const inboxArea: Area = {
  seed: seedInbox,

  api(api) {
    api.get(
      'v4/notification/countunread',
      ({ db, me }): UnreadCounts => ({
        new_notifications_count: db.notifications.filter((one) => one.memberId === me.user.id && one.new).length,
        new_messages_count: db.messages.filter(({ to, unread }) => to === me.user.id && unread).length,
      }),
    );

    api.get('v4/notification', ({ db, me, query }): NotificationPage => {
      const own = db.notifications.filter(({ memberId }) => memberId === me.user.id);
      // Without last_id the limit is infinity, so the first page starts at the newest
      // notification.
      const due = own.filter(({ id }) => id < query.number('last_id', Number.POSITIVE_INFINITY));
      // The copy must come before the loop below, or the answer would show nothing as new. The
      // loop also clears notifications beyond this page, so the unread count is zero after the
      // first call.
      const notifications = structuredClone(due.slice(0, PAGE));
      for (const notification of own) notification.new = false;
      // With 29 notifications the pages hold 10, 10 and 9. The first two return the id of their
      // last item as the next cursor, and the third returns 0 because nothing is left.
      return { notifications, last_id: due.length > PAGE ? (notifications.at(-1)?.id ?? 0) : 0 };
    });

    api.get('v3/privatemessage/inbox', ({ db, me }): MessageInboxRecord => {
      const own = db.messages.filter(({ from, to }) => [from, to].includes(me.user.id));
      const partnerOf = ({ from, to }: StoredMessage) => (from === me.user.id ? to : from);
      // find returns the first, and so the newest, message with a partner; a message stays only if
      // it is that one. This leaves one per partner, in order of latest activity.
      const latest = own.filter((message) => message === own.find((first) => partnerOf(first) === partnerOf(message)));
      return {
        conversations: latest.map((message) => ({
          id: partnerOf(message),
          user: senderOf(db, partnerOf(message)),
          last_message: { message: message.text, timestamp: message.timestamp },
          unread_messages: own.filter(({ from, unread }) => unread && from === partnerOf(message)).length,
        })),
      };
    });

    api.get('v3/privatemessage/conversation/:id', ({ db, me, params, query }): ConversationPage => {
      const all = messagesBetween(db, me.user.id, senderOf(db, params.number('id')).id);
      // messagesBetween hands out the stored objects, so this changes the store. It covers the
      // whole conversation, not just the requested page.
      for (const message of all) if (message.to === me.user.id) message.unread = false;
      const start = query.number('start');
      // Of 23 messages, start 10 gives ten and next_start 20; start 20 gives three and null.
      return {
        messages: all.slice(start, start + PAGE).map((message) => toServerMessage(db, message)),
        next_start: start + PAGE < all.length ? start + PAGE : null,
        messages_count: all.length,
      };
    });

    api.post('v3/privatemessage/conversation/:id', ({ db, me, params, query, form }) => {
      const to = senderOf(db, params.number('id')).id;
      const picture = form.has('image_type') ? storeUpload(db, form.text('base64_string')) : undefined;
      const text = picture ? (query.optional('message') ?? '') : query.text('message');
      const id = nextId(db);
      db.messages.unshift({ id, from: me.user.id, to, timestamp: timestampOf(db), text, picture, unread: true });
      // The target is the writer, not the message, matching the member id that the conversation
      // routes take.
      const target = { id: me.user.id, type: 'privatemessage', string: '' };
      notify(db, to, me.user.id, { type: 'privatemessage', string: 'has sent you a message', target });
      return { id };
    });

    api.delete('v3/privatemessage/message/:id', ({ db, me, params }) => {
      const own = db.messages.find(({ id, from }) => id === params.number('id') && from === me.user.id);
      // found must stop a missing message here: indexOf would give -1, and splice(-1, 1) would
      // remove the oldest message instead.
      db.messages.splice(db.messages.indexOf(found(own, 'message')), 1);
    });

    api.get('v4/user/me/coach', ({ db, me }) => ({
      coaches: db.coachings
        .filter(({ memberId }) => memberId === me.user.id)
        .map(({ coachId }) => ({ user: senderOf(db, coachId) })),
    }));
  },
};
