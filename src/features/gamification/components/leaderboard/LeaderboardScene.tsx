/*
 * Shows one leaderboard at a time and lets the member switch, join and leave. A first query brings
 * the leaderboards to choose from, and the id of the chosen one goes to useLeaderboard, which
 * brings its rows, whether the member has joined, and the toggle. Joining and leaving run that
 * same toggle, so which of them is offered depends on userOptIn. Until the member joins or
 * declines, an invitation lies over the places.
 */
import Medal from 'lucide-react-native/icons/medal';
import X from 'lucide-react-native/icons/x';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GET_LEADERBOARDS, leaderboardsShape } from '@/api/gamification/leaderboards';
import { brand } from '@/config/style';
import { useGraphql } from '@/features/common/useGraphql';
import { strings } from '@/i18n/strings';
import { confirm } from '@/store/dialogs';
import { IconButton } from '@/ui/buttons/IconButton';
import { Touchable } from '@/ui/buttons/Touchable';
import { Icon } from '@/ui/images/Icon';
import { List } from '@/ui/lists/List';
import { BottomMenu, type MenuItem } from '@/ui/sheets/BottomMenu';
import { Text } from '@/ui/text/Text';
import { useLeaderboard } from '../../useLeaderboard';
import { LeaderboardPlace } from './LeaderboardPlace';
import { OptInTeaser } from './OptInTeaser';

/** Which leaderboard is on show, and the way out of it. */
function Chooser({ title, menu, onLeave }: { title: string; menu: readonly MenuItem[]; onLeave?: () => void }) {
  // Kept here and not in the scene, so that opening the menu does not render the list of places
  // again.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.chooser}>
      <Touchable label={title} aria-haspopup="menu" onPress={() => setIsOpen(true)} style={styles.field}>
        <Text variant="h7" numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        <Icon icon="arrow_down_black" size={18} />
      </Touchable>
      {onLeave ? (
        <IconButton icon={X} label={strings('gamification.optout_leaderboard_title')} onPress={onLeave} />
      ) : null}
      <BottomMenu menu={menu} display={isOpen} onCloseCB={() => setIsOpen(false)} />
    </View>
  );
}

/** The platform's leaderboards, one at a time. */
export function LeaderboardScene() {
  // Asks for one page of up to 100 and for no further one.
  const list = useGraphql(GET_LEADERBOARDS, {
    clientName: 'zezo',
    variables: { take: 100, skip: 0 },
    shape: leaderboardsShape,
  });
  // Empty until the first result is there. The optIn here belongs to the leaderboard, while
  // userOptIn below tells whether the member has joined it.
  const shown = (list.result?.leaderboards.items ?? []).filter(({ optIn, currentSeason }) => optIn && currentSeason);
  const [chosenId, setChosenId] = useState<string>();
  // Just the id is kept in state, so each render finds the current record. Before a choice, or
  // when a refresh no longer brings the chosen id, the first one is shown.
  const chosen = shown.find(({ id }) => id === chosenId) ?? shown[0];
  // next is taken out by name so that spreading states does not hand it to the List.
  const { rows = [], leaderboard, userOptIn, toggle, next: _, ...states } = useLeaderboard(chosen?.id);
  const [isDismissed, setIsDismissed] = useState(false);
  // Waits for the leaderboard itself, since the teaser needs its title and description.
  const isInvited = !!leaderboard && !userOptIn && !isDismissed;

  const menu = shown.map(({ id, title }) => ({
    title,
    // A refusal counts for the leaderboard on show, so a choice from the menu clears it and the
    // next one can invite again.
    action: () => {
      setChosenId(id);
      setIsDismissed(false);
    },
  }));

  // The toggle would join a member who is not in, so this is passed to the Chooser just while
  // userOptIn holds. Nothing is sent unless the dialog is confirmed.
  async function leave() {
    const title = strings('gamification.optout_leaderboard_title');
    if (await confirm(title, strings('gamification.optout_leaderboard_description'))) await toggle.run();
  }

  // Reloads the choices and the places side by side and ends when both have. A dismissed
  // invitation comes back with it.
  async function refresh() {
    setIsDismissed(false);
    await Promise.all([list.onRefresh(), states.onRefresh()]);
  }

  // Three rows or fewer count as alone, none included; the footer then takes the place of the
  // empty state. It waits for loading to end, so that it does not flash up before the rows.
  const isAlone = userOptIn && rows.length <= 3 && !states.loading;
  // The props after the spread of states replace its values, so their order matters. With no
  // chosen leaderboard the loading of the places is ignored and that of the choices decides. The
  // key makes a new List for each leaderboard, so nothing such as the scroll position carries
  // over.
  return (
    <View style={styles.fill}>
      {chosen && shown.length > 1 ? (
        <Chooser title={chosen.title} menu={menu} onLeave={userOptIn ? leave : undefined} />
      ) : null}
      <View style={styles.fill}>
        <List
          key={chosen?.id}
          tabIndex={0}
          {...states}
          loading={list.loading || (!!chosen && states.loading)}
          failed={list.failed || states.failed}
          refreshFailed={list.failed || states.refreshFailed}
          onRetry={list.failed ? refresh : states.onRetry}
          onRefresh={refresh}
          data={rows}
          keyExtractor={(_row, index) => `${index}`}
          renderItem={({ item, index }) =>
            item && <LeaderboardPlace row={item} index={index} attribute={leaderboard?.metric?.attribute} />
          }
          empty={isAlone || isInvited ? null : { icon: Medal, title: strings('kit.empty') }}
          footer={
            isAlone ? (
              <Text align="center" color={brand.colors.light_text} style={styles.alone}>
                {strings('gamification.empty_leaderboard')}
              </Text>
            ) : null
          }
        />
        {isInvited ? (
          <>
            <View style={styles.veil} />
            <View style={styles.teaser}>
              <OptInTeaser
                leaderboard={leaderboard}
                joining={toggle.busy}
                onJoin={toggle.run}
                onDismiss={() => setIsDismissed(true)}
              />
            </View>
          </>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  chooser: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  field: {
    ...brand.styles.field,
    flex: 1,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  title: { flex: 1 },
  // The places can still be seen and scrolled.
  veil: {
    ...StyleSheet.absoluteFill,
    opacity: 0.75,
    backgroundColor: brand.colors.page_background,
    pointerEvents: 'none',
  },
  teaser: { position: 'absolute', top: 8, left: 16, right: 16 },
  alone: { padding: 24 },
});
