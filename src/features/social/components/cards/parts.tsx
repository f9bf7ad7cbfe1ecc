/*
 * Holds what the feed cards share: the frame, the author row and the action bar, along with the
 * set of operations a list hands to its cards. A card wraps itself in the frame, puts an author
 * row on top and, where it can be reacted to, ends with the action bar. That bar translates the
 * list's operations into the names SocialActions expects.
 */
import { useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { SocialUser } from '@/api/social/records';
import { brand } from '@/config/style';
import { displayName } from '@/features/common/displayName';
import { strings } from '@/i18n/strings';
import { joinTexts } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { ScreenProps } from '@/navigation/types';
import { Touchable } from '@/ui/buttons/Touchable';
import { Avatar } from '@/ui/images/Avatar';
import { GUTTER } from '@/ui/layout/Section';
import { Text } from '@/ui/text/Text';
import { type ReactedItem, SocialActions } from '../SocialActions';
import type { KeyboardRequest } from '../useCommentInput';

/** What a list does for its cards, bound to the place where it keeps its items. */
export interface FeedOperations {
  sendCommentAndReloadItems(itemId: number, text: string): Promise<boolean>;
  sendBoostAndReloadItems(itemId: number, boosted: boolean): Promise<boolean>;
  /**
   * The comment's id comes first here, unlike in the other operations, and both are plain numbers,
   * so the compiler will not notice a swap.
   */
  deleteCommentAndReloadItems(commentId: number, itemId: number): Promise<boolean>;
  refreshItem?(itemId: number): void;
  /** Opens the list's own comment input, which starts with `unsentComment`. */
  onRenderKeyboard?(request: KeyboardRequest): void;
  unsentComment?: string;
}

/**
 * Kept apart from the frame because FeedCard also places its bare text for unknown types with it.
 */
export const cardPlace: ViewStyle = { marginHorizontal: GUTTER, marginBottom: 16 };

/**
 * The outer view has the card's style and margins, the inner one clips. This lets a picture at the
 * top edge follow the rounded corners without the clipping touching the outer view's own style.
 */
export function CardFrame({ children }: { children: ReactNode }) {
  return (
    <View role="article" style={[brand.styles.flowCard, cardPlace]}>
      <View style={styles.clip}>{children}</View>
    </View>
  );
}

/**
 * The operations are handed on as bare functions, detached from their object, so an implementation
 * must not rely on `this`.
 */
export function CardActions({ item, operations }: { item: ReactedItem; operations: FeedOperations }) {
  // Binds the item's id, so that a list's shared input needs to pass only the text.
  const sendTextCB = (text: string) => operations.sendCommentAndReloadItems(item.id, text);
  return (
    <SocialActions
      item={item}
      uploadComment={operations.sendCommentAndReloadItems}
      deleteComment={operations.deleteCommentAndReloadItems}
      boost={operations.sendBoostAndReloadItems}
      refreshItem={operations.refreshItem}
      onRenderKeyboard={() => operations.onRenderKeyboard?.({ sendTextCB })}
      unsentComment={operations.unsentComment}
    />
  );
}

interface AuthorProps {
  user: SocialUser;
  /** In place of the bare name. */
  heading?: string;
  /** Follows the name directly. */
  event?: string;
  when: string;
}

/**
 * A heading replaces the shown name only; the avatar still gets the person's own name. Heading and
 * event sit in one outer Text, so they wrap together as a single sentence.
 */
export function Author({ user, heading = displayName(user), event, when }: AuthorProps) {
  return (
    <View style={styles.author}>
      <Avatar uri={user.image} name={displayName(user)} size={36} />
      <View style={styles.lines}>
        <Text>
          <Text variant="h7">{heading}</Text>
          {event}
        </Text>
        <Text variant="smallBody" color={brand.colors.light_text}>
          {when}
        </Text>
      </View>
    </View>
  );
}

/** A card's first row, which opens its author's profile from anywhere else. */
export function AuthorLink(props: AuthorProps) {
  // Needs a screen around it, since useRoute throws outside one. The type is that of the profile
  // route, but the card may stand on any screen, so params can be relied on only after the name
  // has been checked.
  const { name, params } = useRoute<ScreenProps<'friend'>['route']>();
  // On the author's own profile the row is plain, as a press would only lead to the same place. On
  // someone else's profile it stays a link.
  if (name === 'friend' && params.userId === props.user.id) {
    return (
      <View style={styles.link}>
        <Author {...props} />
      </View>
    );
  }

  // The label says where the press leads and replaces the heading for screen readers. The event is
  // trimmed because it may carry the space that sets it off from the name.
  const label = strings('feed.profile_of', { name: displayName(props.user) });
  return (
    <Touchable
      label={joinTexts([label, props.event?.trim(), props.when])}
      onPress={() => ReactNavigationActions.friend({ userId: props.user.id })}
      style={styles.link}
    >
      <Author {...props} />
    </Touchable>
  );
}

/**
 * The link grows and shrinks so that, in a row with a menu button, it takes the remaining width
 * and long names wrap.
 */
const styles = StyleSheet.create({
  clip: { borderRadius: 10, overflow: 'hidden' },
  link: { flexGrow: 1, flexShrink: 1 },
  author: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 14, paddingVertical: 12 },
  lines: { flex: 1, gap: 1 },
});
