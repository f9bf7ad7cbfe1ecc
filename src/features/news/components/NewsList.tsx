import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import type { NewsItem } from '@/api/news/records';
import { strings } from '@/i18n/strings';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadNews, loadNewsForShop } from '@/store/news/actions';
import { selectNews } from '@/store/news/selectors';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { List } from '@/ui/lists/List';
import { usePagedLoad } from '@/ui/lists/usePagedLoad';
import { NewsCard } from './NewsCard';

interface Props extends Omit<ComponentProps<typeof List<NewsItem>>, 'data' | 'keyExtractor' | 'renderItem'> {
  /** By default, the news are those of the member's gym. */
  shopId?: number | string;
}

/** News as cards, page by page. What was held at the last visit shows at once. */
export function NewsList({ shopId, ...list }: Props) {
  const dispatch = useAppDispatch();
  const { newsitems, next_offset } = useAppSelector(selectNews(shopId));
  const { onEndReached: loadMore, ...states } = usePagedLoad(
    next_offset,
    (offset?: number) => dispatch(shopId === undefined ? loadNews(offset) : loadNewsForShop(shopId, offset)),
    shopId,
  );
  const hasMore = loadMore && newsitems.length > 0 && !states.loading && !states.failed;
  return (
    <List
      {...states}
      data={newsitems}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <NewsCard newsitem={item} style={styles.card} />}
      initialNumToRender={3}
      empty={{ icon: 'coach_placeholder', title: strings('gym.no_news') }}
      footer={
        hasMore ? (
          <GradientButton text={strings('load_more')} colorPreset="secondary" size="medium" onPress={loadMore} />
        ) : null
      }
      {...list}
    />
  );
}

const styles = StyleSheet.create({ card: { marginHorizontal: 16, marginBottom: 12 } });
