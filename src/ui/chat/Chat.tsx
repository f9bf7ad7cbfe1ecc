/*
 * Shows a conversation and the field below it, and passes what the user does on to callbacks.
 * Messages come newest first and the list is inverted, so the first one lands at the bottom and a
 * message's older neighbour has the next higher index. One animated value is shared by all rows: a
 * pull to the left moves it, and each row shifts its time into view. The text, the preview and the
 * sending state live with the owner, so nothing changes here until new props arrive.
 */
import { useState } from 'react';
import { Animated, Easing, PanResponder, StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { useSpoken } from '@/platform/useSpoken';
import type { ChatMessageRecord, ChatPicture, MessageStatus } from '@/store/inbox/conversation';
import { TextButton } from '../buttons/TextButton';
import { HasKeyboardRoom } from '../layout/useKeyboardInsets';
import { useKeyboardOverlap } from '../layout/useKeyboardOverlap';
import { List } from '../lists/List';
import type { ListStates } from '../lists/listBehaviour';
import { nativeDriver } from '../motion/nativeDriver';
import { Text } from '../text/Text';
import { useToday } from '../useNow';
import { ChatInput, type ChatInputProps } from './ChatInput';
import { ChatMessage, TIME_WIDTH } from './ChatMessage';
import { dayLineOf } from './dayLines';
import { PreviewImage } from './PreviewImage';

/**
 * `ChatInputProps` are passed through to the field, and the picked list states to `List`.
 */
interface Props
  extends ChatInputProps,
    Pick<
      ListStates,
      'loading' | 'failed' | 'gone' | 'refreshFailed' | 'onRetry' | 'onRefresh' | 'onEndReached' | 'empty'
    > {
  /** Newest first. */
  messages: readonly ChatMessageRecord[];
  /**
   * While it is undefined, no message with a numeric id counts as the member's own, so all stand
   * at the left.
   */
  currentUserId: number | undefined;
  /** For the member's own messages. */
  onLongPressMessage?: (message: ChatMessageRecord) => void;
  onPressImage?: (picture: ChatPicture) => void;
  /** What can be done about a message that has failed. */
  onSendAgain?: (message: ChatMessageRecord) => void;
  onGiveUp?: (message: ChatMessageRecord) => void;
  /** Tells the rows apart where the ids of messages may change. */
  rowOf?: (message: ChatMessageRecord) => number;
  /** A JPEG as base64, which the next message takes along. */
  previewImage?: string;
  /**
   * The preview is drawn only when this is given too.
   */
  onRemovePreview?: () => void;
  tintColor?: string;
  /**
   * Hides only the field; a preview would still show.
   */
  hideInput?: boolean;
  /** The last message is still being sent, and the next can only be written. */
  sending?: boolean;
}

/**
 * Typed as a full record, so a status added to `MessageStatus` does not compile until it has a
 * text here.
 */
const statusTexts: Record<MessageStatus, 'home.message_pending' | 'home.message_delivered' | 'home.message_failed'> = {
  PENDING: 'home.message_pending',
  DELIVERED: 'home.message_delivered',
  FAILED: 'home.message_failed',
};

/** Draws the times into view while a finger pulls the messages to the left. */
function useTimes() {
  // Kept in state so that it is created once: a new value on each render would cut the rows off
  // from a running animation.
  const [shift] = useState(() => new Animated.Value(0));
  // Also created once. Its handlers use nothing but `shift`, which never changes, so they cannot
  // go stale.
  const [pan] = useState(() => {
    const slide = (toValue: number, duration: number) =>
      Animated.timing(shift, {
        toValue,
        duration,
        easing: Easing.bezier(0.25, 0.1, 0.25, 1),
        useNativeDriver: nativeDriver,
      }).start();
    const hide = () => slide(0, 250);
    return PanResponder.create({
      // Only a clear pull to the left is taken, so that scrolling stays with the list. With dx
      // -40, a dy of 15 passes, as 40 is more than 30; a dy of 25 does not, as 40 is less than 50.
      onMoveShouldSetPanResponder: (_event, { dx, dy }) => dx < -25 && Math.abs(dx) > 2 * Math.abs(dy),
      // The times do not follow the finger: they come in at once when the pull is recognised, and
      // go back when it ends or another responder takes over.
      onPanResponderGrant: () => slide(-TIME_WIDTH, 50),
      onPanResponderRelease: hide,
      onPanResponderTerminate: hide,
    });
  });
  return { shift, handlers: pan.panHandlers };
}

/** A conversation, newest at the bottom, over the field for the next message. Its owner holds all that it shows. */
export function Chat({ messages, currentUserId, tintColor = brand.colors.primary, previewImage, ...props }: Props) {
  const { shift, handlers } = useTimes();
  // `frame` belongs on the same view that gets `covered` as its bottom padding, which lifts the
  // field by that much.
  const { frame, covered } = useKeyboardOverlap();
  const today = useToday();
  const isOwn = ({ user }: ChatMessageRecord) => user.id === currentUserId;
  // The first match is the newest, as the list runs from new to old. It is compared by identity
  // below, so it must come from the same array that the list draws.
  const newestOwn = messages.find(isOwn);
  // Decides the list's key, its direction and its padding together. The first message therefore
  // mounts a new list instead of turning the old one over.
  const hasMessages = messages.length > 0;

  // The day goes above the bubble and the status below it. The status stands under the newest own
  // message, and under each failed one however old it is.
  function drawMessage({ item: message, index }: { item: ChatMessageRecord; index: number }) {
    const own = isOwn(message);
    // The oldest message loaded has no neighbour, so it gets a day line until an older one of the
    // same day arrives.
    const day = dayLineOf(message, messages[index + 1], today);
    return (
      <View>
        {day ? (
          <Text variant="smallLabel" color={brand.colors.light_text} align="center" style={styles.day}>
            {day}
          </Text>
        ) : null}
        <ChatMessage
          message={message}
          isOwn={own}
          tintColor={tintColor}
          shift={shift}
          onLongPress={own && props.onLongPressMessage ? () => props.onLongPressMessage?.(message) : undefined}
          onPressImage={props.onPressImage}
        />
        {message === newestOwn || message.status === 'FAILED' ? (
          <Status message={message} onSendAgain={props.onSendAgain} onGiveUp={props.onGiveUp} />
        ) : null}
      </View>
    );
  }

  // Text of blanks alone cannot be sent, but a preview without any text can. `tintColor` and
  // `canSend` come after the spread props, so that they win over them.
  return (
    <View {...frame} style={[styles.page, { paddingBottom: covered }]}>
      <View style={styles.messages} {...handlers}>
        <HasKeyboardRoom value>
          <List
            // Turned over, what stands in place of the messages would be upside down.
            key={String(hasMessages)}
            inverted={hasMessages}
            data={messages}
            keyExtractor={(message) => String(props.rowOf?.(message) ?? message.id)}
            renderItem={drawMessage}
            loading={props.loading}
            failed={props.failed}
            gone={props.gone}
            refreshFailed={props.refreshFailed}
            onRetry={props.onRetry}
            onRefresh={props.onRefresh}
            onEndReached={props.onEndReached}
            empty={props.empty}
            contentContainerStyle={hasMessages && styles.short}
            // Messages are low and quickly drawn: one screen of them ahead is enough.
            windowSize={3}
          />
        </HasKeyboardRoom>
      </View>
      {previewImage && props.onRemovePreview ? (
        <PreviewImage image={previewImage} onRemove={props.onRemovePreview} />
      ) : null}
      {props.hideInput ? null : (
        <ChatInput
          {...props}
          tintColor={tintColor}
          canSend={!props.sending && (props.value.trim() !== '' || previewImage !== undefined)}
        />
      )}
    </View>
  );
}

type StatusProps = { message: ChatMessageRecord } & Pick<Props, 'onSendAgain' | 'onGiveUp'>;

function Status({ message, onSendAgain, onGiveUp }: StatusProps) {
  // A message without a status counts as delivered.
  const { status = 'DELIVERED' } = message;
  const { error, light_text, text } = brand.colors;
  const hasFailed = status === 'FAILED';
  // Only a failure is passed on to be spoken; pending and delivered messages hand over undefined.
  const spoken = useSpoken(hasFailed ? strings(statusTexts.FAILED) : undefined, true);
  return (
    <View style={styles.status}>
      <Text {...spoken} variant="smallLabel" color={hasFailed ? error : light_text}>
        {strings(statusTexts[status])}
      </Text>
      {hasFailed ? (
        <>
          <TextButton
            text={strings('retry')}
            color={text.dark}
            showArrow={false}
            onPress={() => onSendAgain?.(message)}
          />
          <TextButton text={strings('delete')} color={error} showArrow={false} onPress={() => onGiveUp?.(message)} />
        </>
      ) : null}
    </View>
  );
}

/**
 * The times wait just beyond the right edge of each row, and `overflow` on `messages` cuts them
 * off there.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: brand.colors.container_background },
  messages: { flex: 1, overflow: 'hidden' },
  // The few messages of a new conversation stand at the top.
  short: { justifyContent: 'flex-end', paddingVertical: 8 },
  day: { paddingTop: 16, paddingBottom: 8 },
  status: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 12, marginRight: 20 },
});
