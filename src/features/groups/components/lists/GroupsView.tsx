/*
 * Shows the member's own groups in a grid, loading them into the store and reading them back from
 * there. The same load serves the first view, a return to the screen, a pull to refresh and a
 * retry. Around the grid stand a button for a new group and a card that leads to other groups. The
 * edition decides whether each of the two exists, and the window's height decides where the card
 * goes.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { FENDRA, KOVANTA, OSTAVO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { loadGroups } from '@/store/groups/lists/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { Touchable } from '@/ui/buttons/Touchable';
import { Icon } from '@/ui/images/Icon';
import { useLoad } from '@/ui/lists/useLoad';
import { useReturn } from '@/ui/lists/useReturn';
import { Text } from '@/ui/text/Text';
import { GroupBanner } from './GroupBanner';
import { GroupGrid, type GroupGridProps } from './GroupGrid';
import { GroupsEmpty } from './GroupsEmpty';

/**
 * Both are settled once, when the module loads, since the edition does not depend on the member or
 * the store.
 */
const canCreate = !isWL(KOVANTA) && !isWL(OSTAVO);
const canDiscover = !isWL(FENDRA) && !isWL(OSTAVO);

/**
 * Draws nothing where the edition has no creating of groups, so callers can place it without
 * asking.
 */
const NewGroupButton = () =>
  canCreate ? (
    <GradientButton
      text={strings('social.new_group')}
      size="large"
      colorPreset="primary"
      onPress={() => ReactNavigationActions.createGroup()}
    />
  ) : null;

/** Where the pinned card leaves room for two rows of groups above it. */
const ROOMY = 700;

/**
 * The same card in two places: over the bottom of the page when pinned, otherwise as the last
 * thing in the list.
 */
function DiscoverCard({ pinned }: { pinned: boolean }) {
  const [title, text] = [strings('social.discover_groups_title'), strings('social.discover_groups_text')];
  return (
    <Touchable
      label={`${title}. ${text}`}
      pressedOpacity={0.85}
      onPress={() => ReactNavigationActions.discoverGroups()}
      style={[styles.discover, pinned ? styles.pinned : styles.inList]}
    >
      <GroupBanner />
      <View style={styles.title}>
        <Text variant="h4" color={brand.groupBanner.ink}>
          {title}
        </Text>
        <Icon icon="double_arrow" size={20} color={brand.groupBanner.ink} />
      </View>
      <Text color={brand.groupBanner.ink} align="center">
        {text}
      </Text>
    </Touchable>
  );
}

/** The groups that the member belongs to, and the ways to more. */
export function GroupsView({ renderScrollComponent }: Pick<GroupGridProps, 'renderScrollComponent'>) {
  const dispatch = useAppDispatch();
  const groups = useAppSelector((state) => state.social.groups);
  const { loading, failed, onRefresh } = useLoad(() => dispatch(loadGroups()));
  useReturn(onRefresh);
  // Loading is shown only while there is nothing to see, so a refresh keeps the present groups on
  // the screen.
  const isEmpty = groups.length === 0;
  const { height, fontScale } = useWindowDimensions();
  // Larger type makes the rows taller, so the limit grows with it. A window 800 high pins the card
  // at a scale of 1, but at 1.2 the limit is 840 and the card moves into the list's footer.
  const isPinned = height >= ROOMY * fontScale;

  // The button for a new group is in the header or in the empty view, never in both. Likewise the
  // card is either the footer or pinned after the grid, which puts it on top.
  return (
    <View style={styles.page}>
      <GroupGrid
        data={groups}
        renderScrollComponent={renderScrollComponent}
        loading={loading && isEmpty}
        failed={failed}
        onRefresh={onRefresh}
        onRetry={onRefresh}
        ListHeaderComponent={
          isEmpty ? null : (
            <View style={styles.header}>
              <NewGroupButton />
            </View>
          )
        }
        empty={
          <GroupsEmpty text={strings('social.empty_groups')}>
            <NewGroupButton />
          </GroupsEmpty>
        }
        footer={canDiscover && !isPinned ? <DiscoverCard pinned={false} /> : null}
        contentContainerStyle={canDiscover && isPinned && styles.clearOfCard}
      />
      {canDiscover && isPinned ? <DiscoverCard pinned /> : null}
    </View>
  );
}

/**
 * The 144 of clearOfCard covers the pinned card's least height of 104 and its 16 from the bottom,
 * with 24 to spare. Change them together, or the last groups end up behind the card.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: brand.groupsPage },
  header: { marginHorizontal: 8, marginBottom: 16 },
  clearOfCard: { paddingBottom: 144 },
  pinned: { position: 'absolute', left: 16, right: 16, bottom: 16 },
  inList: { marginHorizontal: 8 },
  discover: {
    minHeight: 104,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    padding: 16,
    overflow: 'hidden',
    ...brand.styles.pictureCard,
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
