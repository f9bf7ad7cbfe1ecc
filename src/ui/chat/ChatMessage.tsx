/*
 * Draws one message: its text in a bubble, its pictures, and its time, which waits outside the row
 * at the right. Two movements are combined here. Each message slides in from its own side when it
 * appears, and the whole row follows the `shift` that its owner animates for all rows together.
 * Presses are only reported through the callbacks.
 */
import { useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { brand } from '@/config/style';
import { dateText } from '@/i18n/dates';
import { strings } from '@/i18n/strings';
import { textOf } from '@/lib/text';
import { splitLinks } from '@/lib/textPieces';
import type { ChatMessageRecord, ChatPicture } from '@/store/inbox/conversation';
import { asAction } from '../buttons/asAction';
import { Touchable } from '../buttons/Touchable';
import { Avatar } from '../images/Avatar';
import { RemotePicture } from '../images/RemotePicture';
import { useToggleProgress } from '../motion/useToggleProgress';
import { Text } from '../text/Text';
import { TextWithLink } from '../text/TextWithLink';

/**
 * The width of the time, its distance beyond the row and the way the row travels must all be
 * equal, or the time would stop short of the edge or go past it.
 */
export const TIME_WIDTH = 50;

interface Props {
  message: ChatMessageRecord;
  isOwn: boolean;
  tintColor: string;
  /** Runs to -TIME_WIDTH as the times are drawn into view. */
  shift: Animated.Value;
  /**
   * Without it, the bubble is a plain view and no control.
   */
  onLongPress?: () => void;
  onPressImage?: (picture: ChatPicture) => void;
}

/** One's own messages stand at the right, those of others at the left with a picture and a name. */
export function ChatMessage({ message, isOwn, tintColor, shift, onLongPress, onPressImage }: Props) {
  // The default covers only a message whose `images` are undefined.
  const { user, images = [] } = message;
  // An empty text draws no bubble, so a message can consist of pictures alone.
  const text = textOf(message.text);
  const name = textOf(user.name);
  const appearing = useToggleProgress(true);
  // One's own message starts 16 to the right of its place, another's 16 to the left; halfway
  // through, 8 are left.
  const slide = appearing.interpolate({ inputRange: [0, 1], outputRange: [isOwn ? 16 : -16, 0] });
  // What others wrote stays where it is, and only their picture makes room.
  const place = isOwn ? slide : Animated.subtract(slide, shift);

  // With `shift` at -50 the row moves 50 to the left. One's own bubble goes along, while another's
  // is pushed back by 50 and so rests, and the time ends flush with the right edge.
  return (
    <Animated.View style={[styles.row, isOwn && styles.own, { transform: [{ translateX: shift }] }]}>
      {isOwn ? null : <Avatar uri={user.avatar} name={name} size={30} />}
      <Animated.View
        style={[
          styles.contents,
          isOwn && styles.ownContents,
          { opacity: appearing, transform: [{ translateX: place }] },
        ]}
      >
        {isOwn || !name ? null : (
          <Text variant="smallLabel" color={brand.colors.light_text} numberOfLines={1} style={styles.name}>
            {name}
          </Text>
        )}
        {text ? (
          <Bubble
            text={text}
            color={isOwn ? brand.colors.onPrimary : undefined}
            backgroundColor={isOwn ? tintColor : brand.colors.grey_background}
            onLongPress={onLongPress}
          />
        ) : null}
        {images.map((picture, index) => (
          <MessagePicture key={index} picture={picture} onPress={() => onPressImage?.(picture)} />
        ))}
      </Animated.View>
      <View style={styles.time}>
        <Text variant="smallLabel" color={brand.colors.light_text} align="center">
          {dateText(message.createdAt, 'HH:mm')}
        </Text>
      </View>
    </Animated.View>
  );
}

interface BubbleProps {
  text: string;
  color?: string;
  backgroundColor: string;
  onLongPress?: () => void;
}

/**
 * One's own text comes with a colour, which its links take over too. Others' text has none, and
 * its links keep their usual look.
 */
function Bubble({ text, color, backgroundColor, onLongPress }: BubbleProps) {
  const contents = (
    <TextWithLink
      {...(onLongPress && asAction(onLongPress))}
      phones
      text={text}
      color={color}
      style={styles.text}
      linkStyle={color ? { color } : undefined}
    />
  );
  const look = [styles.bubble, { backgroundColor }];
  if (!onLongPress) return <View style={look}>{contents}</View>;
  // A control hides those inside it from screen readers and the keyboard, so links come first.
  const hasLinks = splitLinks(text, { phones: true }).some(({ address }) => address);
  // Without links this is false, and spreading it adds nothing, so the bubble stays one control
  // that is read as its text. With links it steps back, and the text inside carries the long press
  // through `asAction`.
  const access = hasLinks && ({ role: 'none', accessible: false, tabIndex: -1 } as const);
  return (
    <Touchable label={text} {...access} pressedOpacity={0.8} onLongPress={onLongPress} style={look}>
      {contents}
    </Touchable>
  );
}

/**
 * The caller uses the index as the key, so this stays mounted when the address of a picture
 * changes. Keyed by the address, it would start anew and forget `first`.
 */
function MessagePicture({ picture, onPress }: { picture: ChatPicture; onPress: () => void }) {
  const window = useWindowDimensions();
  // One that was just sent stays in view until the service's own has come.
  const [first] = useState(picture.mediumUrl);
  // Sizes that give 0 or no number are treated as a square.
  const shape = picture.width / picture.height || 1;
  // The second limit keeps the height within a third of the window. In a window of 400 by 900, a
  // picture of shape 2 gets 240 by 120, and one of shape 0.5 gets 150 by 300 instead of 180 by
  // 360.
  const width = Math.min(window.width * (shape > 1 ? 0.6 : 0.45), (window.height / 3) * shape);
  return (
    <Touchable label={strings('kit.picture')} pressedOpacity={0.8} onPress={onPress}>
      <RemotePicture uri={picture.mediumUrl} style={[styles.picture, { width, height: width / shape }]}>
        {first === picture.mediumUrl ? null : <RemotePicture uri={first} style={StyleSheet.absoluteFill} />}
      </RemotePicture>
    </Touchable>
  );
}

/**
 * The time is positioned absolutely, so it takes no width from the bubble, and it is centred on
 * the height of the whole row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 8, paddingHorizontal: 16, paddingVertical: 4 },
  own: { justifyContent: 'flex-end' },
  // Leaves room for the times, which come in beside it.
  contents: { flexShrink: 1, maxWidth: '76%', alignItems: 'flex-start', gap: 4 },
  ownContents: { maxWidth: '82%', alignItems: 'flex-end' },
  name: { marginLeft: 12 },
  bubble: { maxWidth: '100%', paddingHorizontal: 12, paddingVertical: 8, borderRadius: 16 },
  text: { lineHeight: 20 },
  picture: { borderRadius: 16, backgroundColor: brand.colors.grey_background },
  time: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: -TIME_WIDTH,
    width: TIME_WIDTH,
    justifyContent: 'center',
  },
});
