/*
 * Shows one conversation and the message being written in it. `useConversation` supplies the
 * messages and the paging, while the begun text and photo live in the store under the partner's
 * id: typing, picking and removing a photo all go through `beginMessage`, and `send` reads the
 * result. The scene itself holds the title and the menu of a long-pressed message.
 */
import { useState } from 'react';
import { OSTAVO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';
import { displayName } from '@/features/common/displayName';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { ScreenProps } from '@/navigation/types';
import { copyText } from '@/platform/clipboard';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { beginMessage, deleteMessage, sendAgain, sendMessage } from '@/store/inbox/chat';
import type { ChatMessageRecord } from '@/store/inbox/conversation';
import { MESSAGE_GIVEN_UP, nothingBegun } from '@/store/inbox/outgoing';
import { selectUser } from '@/store/user/selectors';
import { TopBar } from '@/ui/bars/TopBar';
import { Chat } from '@/ui/chat/Chat';
import { Screen } from '@/ui/layout/Screen';
import { BottomMenu } from '@/ui/sheets/BottomMenu';
import { PhotoButtons } from '../components/chat/PhotoButtons';
import { useConversation } from '../components/chat/useConversation';
import { usePushReminder } from '../components/chat/usePushReminder';

/** In Ostavo members write to each other, elsewhere to their coach. */
const emptyText = isWL(OSTAVO) ? 'home.say_hello' : 'home.no_chat_messages';

/** The conversation with one other member, most often a coach. */
export function ChatDetailsScene({ route }: ScreenProps<'chat'>) {
  // Made a number because `user.id === userId` below compares strictly, and an id held as text
  // would never match.
  const userId = Number(route.params.userId);
  const dispatch = useAppDispatch();
  const myId = useAppSelector((state) => selectUser(state).id);
  const { messages, rowOf, paging } = useConversation(userId);
  // `nothingBegun` stands in when there is no draft for this member, so both fields can be read
  // without a check.
  const { text, photo } = useAppSelector((state) => state.social.begunMessages[userId]) ?? nothingBegun;
  const [selected, setSelected] = useState<ChatMessageRecord>();
  const [isMenuOpen, setMenuOpen] = useState(false);
  // An empty list means an empty conversation only after a load that did not fail, so the reminder
  // waits for that.
  usePushReminder(messages.length === 0 && !paging.loading && !paging.failed);

  // Set once: the page that is held later may have no message of theirs.
  const [title, setTitle] = useState('');
  // The name comes from a message that the partner wrote. Until one is held, the bar shows
  // `recipientName` from the route.
  const partner = messages.find(({ user }) => user.id === userId)?.user;
  const partnerName = partner?.name?.trim() ? displayName(partner) : '';
  // Setting state during rendering does not loop here: the title is then filled, so the condition
  // is false on the next pass. A blank name gives '' above and sets nothing.
  if (!title && partnerName) setTitle(partnerName);

  // `trim` only tests the text: "   " goes out as '', while " hi " keeps its blanks.
  function send() {
    // A picture takes no blanks along, which would show as an empty bubble.
    void dispatch(sendMessage(userId, text.trim() && text, photo));
    // Follows without waiting for the send, so the field empties at once. The text and photo were
    // already handed over as arguments.
    dispatch(beginMessage(userId, { text: '', photo: undefined }));
  }

  // A message that still has a status can only be copied; one without can be deleted too.
  const menuFor = ({ id, status, text: written }: ChatMessageRecord) => [
    // Until the service has it, there is nothing to delete.
    ...(status
      ? []
      : [{ title: strings('delete'), color: brand.colors.error, action: () => dispatch(deleteMessage(userId, id)) }]),
    { title: strings('make_copy'), action: () => void copyText(written) },
  ];

  return (
    <Screen background={brand.colors.container_background}>
      <TopBar title={title || route.params.recipientName} />
      <Chat
        {...paging}
        messages={messages}
        rowOf={rowOf}
        onSendAgain={({ id }) => void dispatch(sendAgain(userId, id))}
        onGiveUp={({ id }) => dispatch(MESSAGE_GIVEN_UP({ userId, id }))}
        currentUserId={myId}
        value={text}
        onChangeText={(typed) => dispatch(beginMessage(userId, { text: typed }))}
        onSubmit={send}
        previewImage={photo?.data}
        onRemovePreview={() => dispatch(beginMessage(userId, { photo: undefined }))}
        renderActionBar={() => (
          <PhotoButtons
            color={brand.colors.primary}
            onPicked={(picked) => dispatch(beginMessage(userId, { photo: picked }))}
          />
        )}
        onLongPressMessage={(message) => {
          // Closing the menu leaves this message selected, so `isMenuOpen` alone decides whether
          // the menu shows.
          setSelected(message);
          setMenuOpen(true);
        }}
        onPressImage={(image) => ReactNavigationActions.ChatImage({ image })}
        hideInput={isMenuOpen}
        empty={{ icon: 'mail', text: strings(emptyText) }}
      />
      <BottomMenu menu={selected && menuFor(selected)} display={isMenuOpen} onCloseCB={() => setMenuOpen(false)} />
    </Screen>
  );
}
