/*
 * Lets the user search the friends, choose one and send something to that friend. Friends come
 * from the store and are loaded through useLoad, while the search filters them on the device
 * without a request. The choice is kept here until the send button hands it to `onSend`. What is
 * sent, and whether sending is still going on, is the caller's affair.
 */
import Users from 'lucide-react-native/icons/users';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SocialUser } from '@/api/social/records';
import { config } from '@/config/config';
import { displayName, userNameOf } from '@/features/common/displayName';
import { lookOfTab } from '@/features/shell/tabLooks';
import { strings } from '@/i18n/strings';
import { useSettled } from '@/lib/useSettled';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadFriends } from '@/store/social/friends/actions';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { SearchField } from '@/ui/fields/SearchField';
import { List } from '@/ui/lists/List';
import { useLoad } from '@/ui/lists/useLoad';
import { FriendRow } from './FriendRow';

/**
 * Handed to useSettled, so the filter follows the settled text and not each key press.
 */
const SEARCH_PAUSE_MS = 500;

interface Props {
  sending: boolean;
  onSend: (friend: SocialUser) => void;
}

/**
 * Looks for the text anywhere in either name, ignoring case, so "AN" finds "Joanna". An empty text
 * is part of every string, and therefore the full list shows before a search.
 */
const matches = (friend: SocialUser, text: string) =>
  [displayName(friend), userNameOf(friend)].some((name) => name.toLowerCase().includes(text.toLowerCase()));

/**
 * Ends with the title that the social tab bears in this app, or with the general word for friends
 * if no such tab is configured.
 */
function noFriendsText(): string {
  const tab = config.tabs.find(({ key }) => key === 'social');
  return `${strings('no_friends')} ${tab ? lookOfTab(tab).title : strings('social.friends')}`;
}

export function FriendChooser({ sending, onSend }: Props) {
  const dispatch = useAppDispatch();
  const friends = useAppSelector((state) => state.social.users);
  const { loading, failed, onRefresh } = useLoad(() => dispatch(loadFriends()));
  const [text, setText] = useState('');
  const applied = useSettled(text, SEARCH_PAUSE_MS);
  // Holds the friend and not the row, so the choice outlasts a search that hides it and the send
  // button stays enabled.
  const [chosen, setChosen] = useState<SocialUser>();

  // Clearing the choice disables the button at once, so a second press cannot send to the same
  // friend unless they are chosen again.
  const send = () => {
    if (chosen) onSend(chosen);
    setChosen(undefined);
  };

  // Loading and failure are shown only while no friends are held at all, so a refresh does not
  // replace the rows already there. The check uses the full list: a search without hits gets the
  // empty text, not a loading state.
  return (
    <>
      <SearchField text={text} placeholder={strings('shop.search')} onChangeText={setText} style={styles.search} />
      <View role="radiogroup" style={styles.friends}>
        <List
          data={friends.filter((friend) => matches(friend, applied))}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => {
            // Compared by id, since loading again may put new objects in the store. Pressing the
            // chosen friend once more takes the choice back.
            const isChosen = item.id === chosen?.id;
            return <FriendRow friend={item} chosen={isChosen} onPress={() => setChosen(isChosen ? undefined : item)} />;
          }}
          loading={loading && friends.length === 0}
          failed={failed && friends.length === 0}
          onRefresh={onRefresh}
          empty={{ icon: Users, text: applied ? strings('users_not_found') : noFriendsText() }}
        />
      </View>
      <GradientButton
        text={strings('send')}
        size="large"
        colorPreset="primary"
        disabled={!chosen}
        loading={sending}
        onPress={send}
        style={styles.send}
      />
    </>
  );
}

const styles = StyleSheet.create({
  search: { marginHorizontal: 20, marginBottom: 8 },
  friends: { flex: 1 },
  send: { width: '85%', alignSelf: 'center', marginVertical: 16 },
});
