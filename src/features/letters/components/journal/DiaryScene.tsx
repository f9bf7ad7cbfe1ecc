/*
 * Draws the journal as a paged list with a menu for deleting. The store holds activities of
 * several kinds, from which the posts are picked and sorted, while loading and its offsets go by
 * the activities themselves. A load writes to the store and the list follows from there, so a
 * deletion ends in a reload rather than in a change of local state. An empty journal offers the
 * guide and a first post instead.
 */
import NotebookPen from 'lucide-react-native/icons/notebook-pen';
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { deleteNotation } from '@/store/diary/deletes';
import { loadActivities } from '@/store/diary/lists';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { Card } from '@/ui/layout/Card';
import { EmptyState } from '@/ui/lists/EmptyState';
import { List } from '@/ui/lists/List';
import { usePagedLoad } from '@/ui/lists/usePagedLoad';
import { useReturn } from '@/ui/lists/useReturn';
import { Picture } from '@/ui/Picture';
import { BottomMenu } from '@/ui/sheets/BottomMenu';
import { Text } from '@/ui/text/Text';
import { type Post, postsOf } from '../../journal';
import { PostCard } from './PostCard';

const PAGE_SIZE = 50;

const EmptyJournal = () => (
  <View style={styles.empty}>
    <Card
      label={`${strings('home.help_guide')}, ${strings('diary.what_to_write')}`}
      onPress={() => ReactNavigationActions.qn_help_guide()}
      style={styles.guide}
    >
      <View style={styles.guideText}>
        <Text variant="h7">{strings('home.help_guide')}</Text>
        <Text variant="h3">{strings('diary.what_to_write')}</Text>
      </View>
      <Picture name="arrow_right" size={18} color={brand.colors.grey} />
    </Card>
    <EmptyState
      icon={NotebookPen}
      title={strings('diary.empty_title')}
      text={strings('diary.empty_text')}
      action={{ text: strings('diary.write_title'), onPress: () => ReactNavigationActions.qn_create_diary_post() }}
    />
  </View>
);

/** The member's journal, newest first. */
export function DiaryScene() {
  const dispatch = useAppDispatch();
  const held = useAppSelector(({ home }) => home.activities);
  const nextOffset = useAppSelector(({ home }) => home.activitiesNextOffset);
  // Filtering and sorting are redone when the held activities change, not when a long press opens
  // the menu.
  const posts = useMemo(() => postsOf(held), [held]);
  // The post whose menu is open. Undefined means that the menu is closed.
  const [chosen, setChosen] = useState<Post>();

  // Offset 0 is a reload, and asks for as much as is held: with 120 activities the limit is 120,
  // with 20 it is 50. Any later offset asks for 50. The limit counts activities, so a page of 50
  // may hold fewer posts.
  const paging = usePagedLoad(nextOffset, async (offset = 0) => {
    // A reload keeps the member's place in the list.
    const limit = offset ? PAGE_SIZE : Math.max(PAGE_SIZE, held.length);
    return !(await dispatch(loadActivities({ offset, limit }))).failed;
  });
  // What was written "today" may also be from yesterday by now.
  useReturn(paging.onRefresh);

  // Works on the post of the render that drew the menu, so that closing the menu meanwhile does
  // not change what is deleted. The list is reloaded after a success; otherwise it stays as it
  // was.
  const remove = async () => {
    if (chosen && (await dispatch(deleteNotation('image', chosen.data)))) await paging.onRefresh();
  };

  return (
    <>
      <List
        {...paging}
        data={posts}
        keyExtractor={({ data }) => String(data.id)}
        renderItem={({ item }) => (
          <PostCard
            post={item}
            onPress={() => ReactNavigationActions.qn_read_diary_post({ item })}
            onLongPress={() => setChosen(item)}
          />
        )}
        empty={<EmptyJournal />}
        initialNumToRender={8}
        contentContainerStyle={styles.list}
      />
      <BottomMenu
        menu={[{ title: strings('delete'), color: brand.colors.error, action: remove }]}
        display={Boolean(chosen)}
        onCloseCB={() => setChosen(undefined)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12, padding: 16 },
  empty: { flexGrow: 1 },
  guide: { minHeight: 100, flexDirection: 'row', alignItems: 'center', gap: 12, backgroundColor: brand.colors.tint },
  guideText: { flex: 1, gap: 4 },
});
