/*
 * Lists the conversations that the store holds, with a search over the names of the other members.
 * `MessageInbox` dispatches the load, filters the list on the device and hands each match to
 * `ConversationRow`, which opens the chat when tapped. Searching sends no request; it only narrows
 * what has been loaded.
 */
import SearchX from 'lucide-react-native/icons/search-x';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ConversationRecord } from '@/api/inbox/records';
import { brand } from '@/config/style';
import { displayName, userNameOf } from '@/features/common/displayName';
import { strings } from '@/i18n/strings';
import { defineChatTime } from '@/i18n/times';
import { joinTexts, textOf } from '@/lib/text';
import { useSettled } from '@/lib/useSettled';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadNumberOfUnreadNotifications } from '@/store/inbox/actions';
import { loadMessageInbox } from '@/store/inbox/messageInbox';
import { Touchable } from '@/ui/buttons/Touchable';
import { SearchField } from '@/ui/fields/SearchField';
import { Avatar } from '@/ui/images/Avatar';
import { KeyboardRoom } from '@/ui/layout/KeyboardRoom';
import { List } from '@/ui/lists/List';
import { useLoad } from '@/ui/lists/useLoad';
import { useReturn } from '@/ui/lists/useReturn';
import { Text } from '@/ui/text/Text';
import { useNow } from '@/ui/useNow';

/**
 * Given to `useSettled`, so that the filter follows the text after half a second of rest and not
 * each keystroke.
 */
const PAUSE_MS = 500;

function ConversationRow({ conversation }: { conversation: ConversationRecord }) {
  const { user, last_message: last, unread_messages: unread } = conversation;
  const name = displayName(user);
  // Without a timestamp the line stays blank, whatever `last.message` holds. With one, an empty
  // text falls back to the word for a picture, so a photo sent alone still has a line.
  const message = last.timestamp ? textOf(last.message) || strings('kit.picture') : '';
  const time = defineChatTime(last.timestamp ?? '', useNow());
  // Goes into the label because the dot, which shows the same thing, has no text to read out.
  const news = unread ? strings('unread_messages') : '';
  // Undefined leaves the colour of an unread row to `Text`; a read row is dimmed.
  const quiet = unread ? undefined : brand.colors.light_text;
  return (
    <Touchable
      label={joinTexts([name, message, time, news])}
      onPress={() => ReactNavigationActions.chat({ userId: user.id, recipientName: name })}
      style={styles.row}
    >
      <Avatar uri={user.image} name={name} size={50} />
      <View style={styles.texts}>
        <Text variant="h5" numberOfLines={1}>
          {name}
        </Text>
        <Text variant={unread ? 'subTitle' : 'body'} color={quiet} numberOfLines={unread ? 2 : 1}>
          {message}
        </Text>
      </View>
      <View style={styles.side}>
        <Text variant={unread ? 'tabText' : 'smallBody'} color={quiet}>
          {time}
        </Text>
        {unread ? <View style={styles.dot} /> : null}
      </View>
    </Touchable>
  );
}

/** The member's private conversations, the latest first. */
export function MessageInbox() {
  const dispatch = useAppDispatch();
  const { conversations } = useAppSelector((state) => state.social.messageInbox);
  const { loading, failed, onRefresh } = useLoad(() => {
    // Not awaited: the promise returned below is that of the conversations, so the list neither
    // waits for the unread count nor fails with it.
    void dispatch(loadNumberOfUnreadNotifications());
    return dispatch(loadMessageInbox());
  });
  useReturn(onRefresh);
  const [text, setText] = useState('');
  // Must be in lower case, as `isFound` lowers the names too. " Ann " becomes "ann", which finds
  // "Joanna".
  const wanted = useSettled(text, PAUSE_MS).trim().toLowerCase();

  // A match in either name is enough. An empty `wanted` is part of every string, so all
  // conversations pass until something is typed.
  const isFound = ({ user }: ConversationRecord) =>
    [displayName(user), userNameOf(user)].some((name) => name.toLowerCase().includes(wanted));
  // Asked of the whole list and not of the matches. A search that finds nothing therefore keeps
  // its field and says that there are no matches, not that there are no messages.
  const isEmpty = conversations.length === 0;

  return (
    <View style={styles.page}>
      {isEmpty ? null : (
        <SearchField text={text} placeholder={strings('shop.search')} onChangeText={setText} style={styles.search} />
      )}
      <KeyboardRoom>
        <List
          data={conversations.filter(isFound)}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => <ConversationRow conversation={item} />}
          loading={loading && isEmpty}
          failed={failed}
          onRefresh={onRefresh}
          onRetry={onRefresh}
          empty={
            isEmpty
              ? { icon: 'mail', text: strings('ostavo.no_messages') }
              : { icon: SearchX, title: strings('feed.no_matches'), style: { flexGrow: 0 } }
          }
        />
      </KeyboardRoom>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: brand.colors.container_background },
  search: { marginHorizontal: 16, marginTop: 16, marginBottom: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  texts: { flex: 1, gap: 4 },
  side: { alignItems: 'flex-end', gap: 8 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: brand.colors.error },
});
