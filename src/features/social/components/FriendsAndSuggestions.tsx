/*
 * Joins friends and suggested users into one series of rows for PeopleList, which also receives
 * the search properties. The load only fills the store, and the rows are read from there rather
 * than from its result. How a user looks and what a press does is left to the caller's drawUser.
 */
import type { ComponentProps, ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import type { SocialUser } from '@/api/social/records';
import { strings } from '@/i18n/strings';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadFriends } from '@/store/social/friends/actions';
import { useLoad } from '@/ui/lists/useLoad';
import { useReturn } from '@/ui/lists/useReturn';
import { Text } from '@/ui/text/Text';
import { PeopleList } from './PeopleList';

/**
 * The string is a marker row, drawn as the heading between the two groups. Both keyOf and draw
 * must test for it before they treat a row as a user.
 */
type Row = SocialUser | 'suggestions';

interface Props extends Pick<ComponentProps<typeof PeopleList>, 'heading' | 'placeholder' | 'pause' | 'onSearch'> {
  drawUser: (user: SocialUser) => ReactElement;
}

const keyOf = (row: Row) => (row === 'suggestions' ? row : String(row.id));

/** The member's friends, those who may become some, and the search for others. */
export function FriendsAndSuggestions({ drawUser, ...search }: Props) {
  const dispatch = useAppDispatch();
  const users = useAppSelector((state) => state.social.users);
  const suggested = useAppSelector((state) => state.social.facebookUsers);
  const { loading, failed, onRefresh } = useLoad(() => dispatch(loadFriends()));
  // It is on the profiles that friends are added and removed.
  useReturn(onRefresh);

  // Two friends and one suggestion give four rows: two users, the marker, one user. Without
  // suggestions the marker is left out too, so no heading stands over nothing. Keys are made from
  // ids alone, so they are distinct only while nobody is in both groups.
  const rows: Row[] = suggested.length > 0 ? [...users, 'suggestions', ...suggested] : users;
  return (
    <PeopleList<'suggestions'>
      {...search}
      rows={rows}
      keyOf={keyOf}
      draw={(row) => (row === 'suggestions' ? <SuggestionsHeading /> : drawUser(row))}
      loading={loading}
      failed={failed}
      onRetry={onRefresh}
    />
  );
}

const SuggestionsHeading = () => (
  <Text role="heading" variant="header" style={styles.heading}>
    {strings('social.suggestions_from_facebook')}
  </Text>
);

const styles = StyleSheet.create({ heading: { paddingHorizontal: 16, paddingVertical: 10 } });
