/*
 * Draws a page for one kind of offer, which the caller sets through its texts, its load and the id
 * of the member's own. Each load fetches the offers and renews the member together, and the rows
 * then compare their ids with the own id to place the mark.
 */
import { StyleSheet } from 'react-native';
import type { Offer } from '@/api/studio/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { useAppDispatch } from '@/store/hooks';
import { renewMember } from '@/store/studio/member';
import type { Thunk } from '@/store/types';
import { TopBar } from '@/ui/bars/TopBar';
import { Card } from '@/ui/layout/Card';
import { Screen } from '@/ui/layout/Screen';
import { List } from '@/ui/lists/List';
import { ListRow } from '@/ui/lists/ListRow';
import { useLoad } from '@/ui/lists/useLoad';
import { TextWithBold } from '@/ui/text/TextWithBold';
import { OwnMark } from './OwnMark';

interface Props {
  title: string;
  /** Says how to change it. */
  info: string;
  /**
   * A function that makes the thunk, so each load or retry dispatches a new one.
   */
  load: () => Thunk<Offer[] | undefined>;
  /** What the member has. */
  ownId: Offer['id'] | undefined;
}

/** What the studio offers of one kind, with the member's own marked. */
export function OffersPage({ title, info, load, ownId }: Props) {
  const dispatch = useAppDispatch();
  const { result, ...states } = useLoad(async () => {
    const [offers, isMember] = await Promise.all([dispatch(load()), dispatch(renewMember())]);
    // Offers alone are not enough: without a renewed member the own mark could be missing or out
    // of date, so the result is then undefined, just as when the offers themselves give none.
    return isMember ? offers : undefined;
  });
  return (
    <Screen edges={['top']}>
      <TopBar title={title} />
      <List
        {...states}
        data={result ?? []}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item: { id, name, description } }) => (
          <Card padded={false}>
            <ListRow
              title={name}
              subtitle={description}
              right={String(id) === String(ownId) ? <OwnMark text={strings('vdl.agreementTypes.active')} /> : null}
            />
          </Card>
        )}
        ListHeaderComponent={<TextWithBold text={info} color={brand.colors.light_text} style={styles.info} />}
        contentContainerStyle={styles.list}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12, padding: 16 },
  info: { marginBottom: 4, lineHeight: 21 },
});
