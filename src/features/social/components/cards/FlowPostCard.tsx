/*
 * Draws a post with its pictures, author line, texts and the boost and comment bar. The member's
 * own posts also get a menu that dispatches the deletion. The card does not remove itself on that
 * press: it watches the store's list of deleted post ids, and once its id is there, Vanishing
 * plays the post out. Content is drawn as plain text or with links, depending on the edition.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PostItem } from '@/api/social/records';
import { PELNO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';
import { displayName } from '@/features/common/displayName';
import { dateText } from '@/i18n/dates';
import { strings } from '@/i18n/strings';
import { deletePost } from '@/store/groups/feed/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/user/selectors';
import { IconButton } from '@/ui/buttons/IconButton';
import { BottomMenu } from '@/ui/sheets/BottomMenu';
import { Text } from '@/ui/text/Text';
import { TextWithLink } from '@/ui/text/TextWithLink';
import { PhotoStrip } from './PhotoStrip';
import { AuthorLink, CardActions, CardFrame, type FeedOperations } from './parts';
import { Vanishing } from './Vanishing';

interface Props {
  /** An item of any type can be drawn as a post. */
  item: Omit<PostItem, 'type'> & { type: string };
  operations: FeedOperations;
  /** Offers to delete the member's own posts. */
  showMenu?: boolean;
}

/**
 * Keeps its own open state, so opening the menu redraws only this part and not the post with its
 * pictures.
 */
function PostMenu({ itemId }: { itemId: number }) {
  const dispatch = useAppDispatch();
  const [open, setOpen] = useState(false);
  // Carries the item's id, the same id that the card looks for in deletedPostIds.
  const remove = { title: strings('delete'), color: brand.colors.error, action: () => dispatch(deletePost(itemId)) };
  return (
    <>
      <IconButton
        label={strings('kit.more')}
        icon="title_bar_menu"
        size={20}
        iconStyle={styles.menuIcon}
        onPress={() => setOpen(true)}
      />
      <BottomMenu menu={[remove]} display={open} onCloseCB={() => setOpen(false)} />
    </>
  );
}

export function FlowPostCard({ item, operations, showMenu = true }: Props) {
  // The post's own time wins over the feed item's. The default steps in only when the field is
  // undefined, not when it is null.
  const { title, content, description, images, created_at = item.created_at } = item.object;
  // Compared by id with the signed-in user. Together with showMenu it decides whether the delete
  // menu is drawn at all.
  const isOwn = useAppSelector((state) => selectUser(state).id === item.user.id);
  const isDeleted = useAppSelector((state) => state.social.deletedPostIds.includes(item.id));

  // The key ties Vanishing to the item. It remembers that its contents are gone, so if this card
  // were reused for another item without a new key, the next post would stay hidden as well.
  return (
    <Vanishing key={item.id} removed={isDeleted}>
      <CardFrame>
        {images?.length ? <PhotoStrip addresses={images.map(({ large_url }) => large_url)} /> : null}
        <View style={styles.header}>
          <AuthorLink
            user={item.user}
            heading={strings('social.name_wrote', { name: displayName(item.user) })}
            when={dateText(created_at, 'D MMMM HH:mm')}
          />
          {showMenu && isOwn ? <PostMenu itemId={item.id} /> : null}
        </View>
        <View style={[styles.texts, Boolean(title || content || description) && styles.filled]}>
          {title ? <Text variant="header">{title}</Text> : null}
          {content && isWL(PELNO) ? <Text style={styles.text}>{content}</Text> : null}
          {content && !isWL(PELNO) ? <TextWithLink text={content} style={styles.text} /> : null}
          {description ? <Text style={styles.text}>{description}</Text> : null}
        </View>
        <CardActions item={item} operations={operations} />
      </CardFrame>
    </Vanishing>
  );
}

/**
 * The texts view is drawn even when it is empty, since its bottom border divides the post from the
 * buttons. The filled style adds its 12 points of padding only where a title, content or
 * description stands above that line.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center' },
  menuIcon: { transform: [{ rotate: '90deg' }] },
  texts: {
    gap: 4,
    marginHorizontal: 14,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: brand.colors.border,
  },
  filled: { paddingBottom: 12 },
  text: { lineHeight: 20 },
});
