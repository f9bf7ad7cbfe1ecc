/*
 * Lets the member hide, show and reorder the cards of the statistics overview. Changes gather in a
 * local draft that covers both lists, and nothing reaches the store until saving. Dragging and the
 * menu's moves go through the same function, while hiding and showing carry a key from one list to
 * the other. Once there is a draft, leaving involves the discard question.
 */
import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { useDiscardQuestion } from '@/features/common/useDiscardQuestion';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import { useCloseRoute } from '@/navigation/useCloseRoute';
import type { StatisticKey, StatisticsCardList } from '@/resources/__base/config';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { updateUserPreferences } from '@/store/user/account';
import { TextButton } from '@/ui/buttons/TextButton';
import { BusyCover } from '@/ui/feedback/BusyCover';
import { Screen } from '@/ui/layout/Screen';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { SortableList } from '@/ui/lists/SortableList';
import { Text } from '@/ui/text/Text';
import { selectCardList } from '../cardList';
import { HiddenCard, ShownCard } from '../components/settingsRows';

const without = (keys: readonly StatisticKey[], gone: StatisticKey) => keys.filter((key) => key !== gone);

/** Which cards the overview shows, and in which order. */
export function StatisticsSettingsScene() {
  const dispatch = useAppDispatch();
  const close = useCloseRoute();
  const current = useAppSelector(selectCardList);
  // A user record that comes late does not undo what the member has changed.
  const [edited, setEdited] = useState<StatisticsCardList>();
  // Without a draft the lists follow the store. The first change copies both into the draft, which
  // then wins over later store updates.
  const { items, hidden } = edited ?? current;

  const save = useSubmit(async () => {
    const stats_json = JSON.stringify({ items, hidden });
    // With nothing edited the page closes without a request. After an update it closes only on a
    // truthy result, so otherwise the draft stays on the screen.
    if (!edited || (await dispatch(updateUserPreferences({ stats_json })))) close();
  });
  useDiscardQuestion(!!edited, save.busy);
  const move = (from: number, to: number) => {
    // Splicing changes an array in place, and `items` may belong to the store, so a copy is moved
    // instead.
    const moved = [...items];
    // The inner splice runs first, so `to` counts in the list without the moved card: in a, b, c a
    // move from 0 to 2 gives b, c, a.
    moved.splice(to, 0, ...moved.splice(from, 1));
    setEdited({ items: moved, hidden });
  };

  // A move is offered only where a card stands at its target: the first row has no index -1 and
  // the last none below it, so a lone card gets an empty menu. A card that is hidden or shown
  // again goes to the end of the other list, not back to its old place.
  return (
    <Screen edges={['top']}>
      <View style={styles.bar}>
        <BarButton text={strings('cancel')} onPress={() => close()} style={styles.left} />
        <Text role="heading" variant="header" align="center" numberOfLines={1} style={styles.title}>
          {strings('statistics.edit_statistics')}
        </Text>
        <BarButton text={strings('save')} color={brand.colors.primary} onPress={save.run} style={styles.right} />
      </View>
      <SortableList
        data={items}
        keyExtractor={(key) => key}
        onReorder={({ from, to }) => move(from, to)}
        renderItem={({ item: key, index }) => (
          <ShownCard
            statistic={key}
            moves={[
              { title: strings('logging.move_up'), to: index - 1 },
              { title: strings('logging.move_down'), to: index + 1 },
            ]
              .filter(({ to }) => items[to])
              .map(({ title, to }) => ({ title, action: () => move(index, to) }))}
            onHide={() => setEdited({ items: without(items, key), hidden: [...hidden, key] })}
          />
        )}
        ListHeaderComponent={<SectionHeader title={strings('statistics.visible_stats')} />}
        ListFooterComponent={
          hidden.length > 0 ? (
            <>
              <SectionHeader title={strings('statistics.hidden_stats')} />
              {hidden.map((key) => (
                <HiddenCard
                  key={key}
                  statistic={key}
                  onShow={() => setEdited({ items: [...items, key], hidden: without(hidden, key) })}
                />
              ))}
            </>
          ) : null
        }
        contentContainerStyle={styles.list}
      />
      {save.busy ? <BusyCover title={strings('saving')} /> : null}
    </Screen>
  );
}

/**
 * The order of the props matters: a caller may replace the dark colour, as the save button does,
 * but not the missing arrow or the text style.
 */
function BarButton(props: ComponentProps<typeof TextButton>) {
  return <TextButton color={brand.colors.text.dark} {...props} showArrow={false} textStyle={styles.action} />;
}

/** Of either side at least, so that the title stands in the middle. */
const SIDE = 64;

const styles = StyleSheet.create({
  bar: {
    ...brand.styles.barShadow,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    backgroundColor: brand.colors.container_background,
  },
  title: { flex: 1 },
  left: { minWidth: SIDE, justifyContent: 'flex-start' },
  right: { minWidth: SIDE, justifyContent: 'flex-end' },
  action: { fontSize: 16 },
  list: { paddingBottom: 32 },
});
