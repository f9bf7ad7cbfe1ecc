/*
 * Gathers three separately loaded sources on one scrolling page: achievements, the friends'
 * toplist and the log of points. The log is the list itself, and everything else sits in its
 * header, so the whole page scrolls as one. Each source keeps its own loading and failed state for
 * its section, while a refresh reloads all three together. An introduction is drawn on top when
 * its stored flag is missing or when the info button asks for it.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { XpLogEntry } from '@/api/gamification/records';
import { brand } from '@/config/style';
import { dateText } from '@/i18n/dates';
import { strings } from '@/i18n/strings';
import { countText } from '@/i18n/unitTexts';
import { keyValueStore } from '@/platform/keyValueStore';
import { dismissGamificationIntro, loadXpLog } from '@/store/gamification/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadFriendsXpToplist } from '@/store/social/friends/actions';
import { TopBar } from '@/ui/bars/TopBar';
import { Card } from '@/ui/layout/Card';
import { Screen } from '@/ui/layout/Screen';
import { List } from '@/ui/lists/List';
import { useLoad } from '@/ui/lists/useLoad';
import { useReturn } from '@/ui/lists/useReturn';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { FriendsToplist } from '../components/overview/FriendsToplist';
import { Introduction } from '../components/overview/Introduction';
import { Milestones } from '../components/overview/Milestones';
import { SectionHeading } from '../components/SectionHeading';
import { useAchievements } from '../useAchievements';

const INTRO_FLAG = 'gamificationIntroShown';

/** Shows the introduction once on each device, however it is left, and again when asked for. */
function useIntroduction() {
  // Returns the introduction as an element for the caller to place, together with the function
  // that opens it.
  const dispatch = useAppDispatch();
  const [visible, setVisible] = useState(false);
  useEffect(() => {
    keyValueStore
      .get(INTRO_FLAG)
      .then((flag) => {
        // Only the exact text 'true' counts as shown; a missing flag or another value opens the
        // introduction.
        if (flag === 'true') return;
        setVisible(true);
        // Written as soon as it is shown, not when it is closed, so quitting the app halfway also
        // counts. If this write fails, the introduction stays visible and comes back the next time
        // the page mounts; if the read above fails, nothing is shown.
        return keyValueStore.set(INTRO_FLAG, 'true');
      })
      .catch(() => {});
  }, []);

  const hide = () => setVisible(false);
  // Finishing also tells the store, while `hide` alone, used for closing early, changes nothing
  // but this page.
  const finish = () => {
    dispatch(dismissGamificationIntro());
    hide();
  };
  // `show` leaves the stored flag alone, so it works however often it is used. A hidden
  // introduction is unmounted, and so begins afresh when opened again.
  return { show: () => setVisible(true), element: visible ? <Introduction onClose={hide} onDone={finish} /> : null };
}

function LogRow({ entry: { text, date, xp } }: { entry: XpLogEntry }) {
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text variant="h7">{text}</Text>
        <Text variant="smallBody" color={brand.colors.light_text}>
          {dateText(date, 'YY-MM-DD')}
        </Text>
      </View>
      <View style={styles.pill}>
        <Text variant="h8" color={brand.colors.white}>
          {countText('gamification.x_points', xp)}
        </Text>
      </View>
    </View>
  );
}

/** All that the member has earned: milestones, a place among the friends, and points. */
export function GamificationScene() {
  const dispatch = useAppDispatch();
  // `earned` keeps all but the achievements, including the `onRefresh` used below, and is spread
  // into `Milestones` as its loading state.
  const { achievements, ...earned } = useAchievements();
  const friends = useAppSelector((state) => state.social.xpToplistUsers);
  const xpLog = useAppSelector((state) => state.home.xpLog);
  const introduction = useIntroduction();
  const toplist = useLoad(() => dispatch(loadFriendsXpToplist()));
  const log = useLoad(() => dispatch(loadXpLog()));
  // The three loads run side by side, and the promise settles as fulfilled only once the slowest
  // is done.
  const refresh = () => Promise.all([earned.onRefresh(), toplist.onRefresh(), log.onRefresh()]);
  useReturn(refresh);

  // In the list, `loading` and `onRefresh` must stay after the spread of `log`, since later props
  // win. Loading shows only while there are no entries: with 20 rows on screen, a refresh leaves
  // them in place. Rows are keyed by position, which suits them because `LogRow` holds no state.
  return (
    <Screen background={brand.colors.page_background} edges={['top']}>
      <TopBar
        transparent
        contentColor={brand.colors.text.dark}
        buttons={[{ icon: 'info_button', label: strings('zezo.intro_title_gamification'), action: introduction.show }]}
      />
      <List
        {...log}
        loading={log.loading && xpLog.length === 0}
        onRefresh={refresh}
        data={xpLog}
        keyExtractor={(_entry, index) => `${index}`}
        renderItem={({ item }) => <LogRow entry={item} />}
        contentContainerStyle={styles.page}
        ListHeaderComponent={
          <View style={styles.sections}>
            <View style={styles.section}>
              <SectionHeading title={strings('zezo.milestones')} />
              <Milestones achievements={achievements} {...earned} />
            </View>
            <View style={styles.section}>
              <SectionHeading title={strings('zezo.friends_xp_toplist')} />
              <FriendsToplist entries={friends} {...toplist} />
            </View>
            <View style={styles.section}>
              <SectionHeading title={strings('zezo.credits_shop_title')} />
              <Card style={styles.shop}>
                <Picture name="credit_shop_teaser" width={220} height={140} />
                <Text align="center" style={styles.teaser}>
                  {strings('zezo.credits_shop_teaser')}
                </Text>
              </Card>
            </View>
            <SectionHeading title={strings('zezo.xp_log_title')} />
          </View>
        }
      />
      {introduction.element}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 32 },
  sections: { gap: 16 },
  section: { gap: 8 },
  shop: { marginHorizontal: 16, alignItems: 'center', gap: 8 },
  teaser: { lineHeight: 20 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: brand.colors.border,
  },
  texts: { flex: 1, gap: 2 },
  pill: { paddingHorizontal: 12, paddingVertical: 6, borderRadius: 14, backgroundColor: brand.colors.highlight },
});
