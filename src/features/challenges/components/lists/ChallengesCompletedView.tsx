/*
 * Lists the completed challenges, or a short text when there are none.
 */
import { StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { getCompletedChallenges } from '@/store/challenges/lists';
import { List } from '@/ui/lists/List';
import { Text } from '@/ui/text/Text';
import { useRows } from '../../useRows';
import { ChallengeListItem } from '../cards/ChallengeListItem';
import { EmptyLists } from './EmptyLists';

/** What is behind the member. */
export function ChallengesCompletedView() {
  // A single source needs no useTogether, so its rows and states go straight to the list. Company
  // challenges are not filtered out here, and each is drawn as a plain list item.
  const rows = useRows('completed', getCompletedChallenges);

  return (
    <List
      {...rows}
      keyExtractor={({ id }) => `${id}`}
      renderItem={({ item }) => <ChallengeListItem challenge={item} />}
      contentContainerStyle={styles.content}
      empty={
        <EmptyLists>
          <Text align="center" color={brand.colors.light_text}>
            {strings('challenges.completed_empty')}
          </Text>
        </EmptyLists>
      }
    />
  );
}

const styles = StyleSheet.create({ content: { paddingTop: 16, paddingBottom: 80 } });
