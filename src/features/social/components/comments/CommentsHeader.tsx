/*
 * Shows the owner's picture and name, the item's title and its date above the comments. The
 * picture opens the owner's profile. The text beside it can be pressed only when the caller passed
 * a handler and there is a title, and is otherwise a plain view with the same content. The title
 * and the handler come from the route's parameters, so each caller decides how its item is named
 * and opened.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { displayName } from '@/features/common/displayName';
import { dateText } from '@/i18n/dates';
import { shownName } from '@/i18n/shownName';
import { strings } from '@/i18n/strings';
import { joinTexts } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { RouteParams } from '@/navigation/types';
import { Touchable } from '@/ui/buttons/Touchable';
import { Avatar } from '@/ui/images/Avatar';
import { Text } from '@/ui/text/Text';
import { useToday } from '@/ui/useNow';
import type { CommentedItemInfo } from '../../commentedItem';

type Params = RouteParams['comments'];

/**
 * The three picked fields are the caller's own. `owner` must be present, so the parent renders the
 * header only once it knows the owner.
 */
interface Props extends Pick<Params, 'getItemLinkTitle' | 'onItemPressed' | 'callerName'> {
  info: CommentedItemInfo;
  owner: NonNullable<Params['user']>;
}

/** Says whose item it is that the comments are about. */
export function CommentsHeader({ info, owner, getItemLinkTitle, onItemPressed, callerName }: Props) {
  const today = useToday();
  const name = displayName(owner);
  // The caller's title function wins over the activity's name. Its result may be undefined, and
  // then the text cannot be pressed even with a handler.
  const title = getItemLinkTitle ? getItemLinkTitle(info) : shownName(info.activity);
  // Built once because both branches below show it. An item without a date gets today's.
  const lines = (
    <>
      <Text variant="large_body" numberOfLines={2}>
        <Text variant="header">{name}</Text> {title}
      </Text>
      <Text variant="smallBody" color={brand.colors.light_text}>
        {dateText(info.date || today, 'D MMMM')}
      </Text>
    </>
  );

  return (
    <View style={styles.header}>
      <Touchable
        label={strings('feed.profile_of', { name })}
        onPress={() => ReactNavigationActions.friend({ userId: owner.id })}
      >
        <Avatar uri={owner.image} name={name} size={50} />
      </Touchable>
      {onItemPressed && title !== undefined ? (
        <Touchable
          label={joinTexts([name, title], ' ')}
          onPress={() => onItemPressed(info, callerName)}
          style={styles.lines}
        >
          {lines}
        </Touchable>
      ) : (
        <View style={styles.lines}>{lines}</View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: brand.colors.border,
    backgroundColor: brand.colors.container_background,
  },
  lines: { flex: 1, gap: 2 },
});
