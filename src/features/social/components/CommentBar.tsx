/*
 * Lays out the row for writing a comment, with the avatar of the store's user in front. The input
 * itself comes as children, which is why the style of its box is exported for them to wear.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { brand } from '@/config/style';
import { displayName } from '@/features/common/displayName';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/user/selectors';
import { Avatar } from '@/ui/images/Avatar';

/**
 * The brand's field comes first, so the keys after it win. With flex the box fills the width
 * beside the avatar.
 */
export const commentBox: ViewStyle = {
  ...brand.styles.field,
  flex: 1,
  minHeight: 40,
  flexDirection: 'row',
  alignItems: 'center',
  paddingLeft: 14,
};

/** The row in which a comment is written: the member's picture, and a `commentBox` beside it. */
export function CommentBar({ children }: { children: ReactNode }) {
  const user = useAppSelector(selectUser);
  // Without a user id the children are not mounted either, so no input can take the focus.
  if (!user.id) return null;
  return (
    <View style={styles.bar}>
      <Avatar uri={user.image} name={displayName(user)} size={30} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    minHeight: 80,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 14,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: brand.colors.border,
    backgroundColor: brand.colors.white,
  },
});
