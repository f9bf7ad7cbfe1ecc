/*
 * Lists the news held in the store and loads further pages when the member presses a button. The
 * shop id picks both the part of the store that is read and the action that fills it, so the two
 * must stay in step. The paging hook turns the next offset and the loaders into the list's states,
 * from which the footer is derived.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import type { NewsItem } from '@/api/news/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadNews, loadNewsForShop } from '@/store/news/actions';
import { selectNews } from '@/store/news/selectors';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { List } from '@/ui/lists/List';
import { usePagedLoad } from '@/ui/lists/usePagedLoad';
import { useReturn } from '@/ui/lists/useReturn';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { NewsCard } from './NewsCard';

/**
 * The three omitted props are set below. The others pass to the list last, so a caller's value
 * replaces the one given here, be it the footer or the empty view.
 */
interface Props extends Omit<ComponentProps<typeof List<NewsItem>>, 'data' | 'keyExtractor' | 'renderItem'> {
  /** By default, the news are those of the member's gym. */
  shopId?: number | string;
}

/** News as cards, page by page. What was held at the last visit shows at once. */
export function NewsList({ shopId, ...list }: Props) {
  const dispatch = useAppDispatch();
  const { newsitems, next_offset } = useAppSelector(selectNews(shopId));
  // Compared with undefined, not tested for truth, so that an id of 0 or an empty string still
  // counts as a shop.
  const load = (offset?: number, keepsRest?: boolean) =>
    dispatch(shopId === undefined ? loadNews(offset, keepsRest) : loadNewsForShop(shopId, offset, keepsRest));
  // The end-reached handler is taken out of the states, so scrolling to the end loads nothing by
  // itself and the button does it instead. The last function loads from offset 0 with `keepsRest`
  // set, which the ordinary loader leaves unset.
  const { onEndReached: loadMore, ...states } = usePagedLoad(
    next_offset,
    (offset?: number) => load(offset),
    shopId,
    () => load(0, true),
  );
  useReturn(states.onReturn);
  // The button is absent while a load runs or after one failed, and on an empty list, where the
  // placeholder stands alone.
  const hasMore = loadMore && newsitems.length > 0 && !states.loading && !states.failed;
  return (
    <List
      {...states}
      data={newsitems}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <NewsCard newsitem={item} style={styles.card} />}
      initialNumToRender={2}
      empty={
        <View style={styles.empty}>
          <Picture name="coach_placeholder" size={120} />
          <Text align="center" color={brand.colors.light_text}>
            {strings('gym.no_news')}
          </Text>
        </View>
      }
      footer={
        hasMore ? (
          <GradientButton
            text={strings('load_more')}
            colorPreset="secondary"
            size="medium"
            onPress={loadMore}
            style={styles.more}
          />
        ) : null
      }
      {...list}
    />
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 16, marginBottom: 12 },
  more: { alignSelf: 'center', marginBottom: 20 },
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 32 },
});
