/*
 * Shows one program under a picture header that follows the scrolling. The outer component loads
 * the record and shows the loading page until there is one; only then is the inner one mounted, so
 * its hooks can count on a program. One animated offset, `scrollY`, is shared by the header and
 * the coach's portrait, which lies over the scroll view and has to be moved and faded along with
 * it. The status and the type of the program decide which parts appear and how much room they get.
 */
import { useState } from 'react';
import { Animated, Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { ActiveProgramRecord } from '@/api/coaching/records';
import { TELMARK, TELMARK_GLOBAL } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';
import { displayName } from '@/features/common/displayName';
import type { ScreenProps } from '@/navigation/types';
import { updateNotations } from '@/store/diary/updateNotations';
import { useAppDispatch } from '@/store/hooks';
import { FocusAwareStatusBar } from '@/ui/bars/FocusAwareStatusBar';
import { TopBar } from '@/ui/bars/TopBar';
import { GenericParallaxHeader } from '@/ui/headers/GenericParallaxHeader';
import { over, shifted } from '@/ui/headers/scrolling';
import { Avatar } from '@/ui/images/Avatar';
import { Hairline } from '@/ui/layout/Hairline';
import { Screen } from '@/ui/layout/Screen';
import { GUTTER, Section } from '@/ui/layout/Section';
import { Figures } from '@/ui/layout/StatsCard';
import { useRoomAtFoot } from '@/ui/layout/useRoomAtFoot';
import { PullToRefresh } from '@/ui/lists/PullToRefresh';
import { largestGrowth, wordWidth } from '@/ui/text/largestGrowth';
import { Text } from '@/ui/text/Text';
import { useToday } from '@/ui/useNow';
import { CoachProductCoachInfo } from '../components/CoachProductCoachInfo';
import { CoachMessage } from '../components/home/CoachMessage';
import { CoachProductChat } from '../components/home/CoachProductChat';
import { CoachProductContent } from '../components/home/CoachProductContent';
import { CoachProductFloatingButton } from '../components/home/CoachProductFloatingButton';
import { CoachProductPaymentInfo } from '../components/home/CoachProductPaymentInfo';
import { CoachProductStatus } from '../components/home/CoachProductStatus';
import { LoadingProgram } from '../components/LoadingProgram';
import { leaveProgram, leaveTitle } from '../leaveProgram';
import { progressFigures } from '../progress';
import { useProgram } from '../useProgram';

/**
 * The portrait's place and the offset of an unscrolled page both follow from this, so it has to
 * agree with the height of the header.
 */
const HEADER = 260;
/** On iOS the header's room is an inset, and the offset starts above 0. */
const TOP = Platform.OS === 'ios' ? -HEADER : 0;
/**
 * The portrait's size, and also the distance of scrolling in which it leaves.
 */
const PORTRAIT = 130;
/**
 * Used twice, for the title's margin and for the room that its size is chosen by. The two must
 * stay equal, or the title would be measured for a width that it does not get.
 */
const BESIDE_PORTRAIT = PORTRAIT + 12;

const { gradients, page_background } = brand.colors;

/**
 * In these two editions the days left and the lines around the figures are missing. Workouts and
 * tasks done are still shown.
 */
const showProgressInfo = !isWL(TELMARK) && !isWL(TELMARK_GLOBAL);

/** A program as the home tab shows it: from the application over the payment to what it holds. */
export function ActiveCoachProductScene({ route }: ScreenProps<'active_program'>) {
  const dispatch = useAppDispatch();
  const { program, failed, reload } = useProgram(route.params.id);

  // Pull to refresh gets a promise that lasts until the program is reloaded. The notations are
  // asked for after that and not waited for.
  async function refresh() {
    await reload();
    dispatch(updateNotations(null, true));
  }

  // `failed` matters only as long as there is no program. Once there is one, the page stays,
  // whatever a later reload does.
  if (!program) {
    return (
      <Screen>
        <TopBar />
        <LoadingProgram failed={failed} onRetry={reload} />
      </Screen>
    );
  }
  return <ProgramPage program={program} refresh={refresh} />;
}

interface Props {
  program: ActiveProgramRecord;
  refresh: () => Promise<void>;
}

/**
 * A portrait is drawn only for a personal program that has a coach. It moves up by 130 during the
 * first 130 of scrolling and fades in the second half of that way, from 65 to 130. On iOS, where
 * the offset starts at -260, the fading runs from -195 to -130.
 */
function ProgramPage({ program, refresh }: Props) {
  const { product, header_image, type, status, coach } = program;
  const dispatch = useAppDispatch();
  // Made once by the initialiser, since a new value at each render would lose its tie to the
  // scrolling. It starts at `TOP`, so the portrait is first drawn in its place and fully visible.
  const [scrollY] = useState(() => new Animated.Value(TOP));
  const title = leaveTitle(type);
  // The same title names the menu item and heads the question that follows.
  const menu = [{ title, action: () => void dispatch(leaveProgram(program, title)) }];
  const isPersonal = type === 'personal';
  // Beside the portrait, a large title would take many lines, and a long word would be broken.
  const { width } = useWindowDimensions();
  // A personal program's title loses 130 + 12 = 142 to the portrait, in addition to the two
  // gutters.
  const room = width - 2 * GUTTER - (isPersonal ? BESIDE_PORTRAIT : 0);
  const largest = isPersonal ? 24 : brand.fonts.h1.fontSize;
  // A name that is too wide at the large size gets 20 instead. `largestGrowth` is then given the
  // chosen size and the same room, to limit how far the system's text scaling may enlarge it.
  const titleSize = wordWidth(product, largest) > room ? 20 : largest;
  const figures = progressFigures(program, showProgressInfo, useToday());
  // Drawn above the figures and once more below them. Without figures the second one is left out,
  // so no two lines follow each other.
  const line = showProgressInfo ? <Hairline /> : null;
  // With these statuses the parts end 100 above the foot and not 20, which leaves room for the
  // floating button.
  const hasButton = status === 'accepted' || status === 'denied';
  const parts = useRoomAtFoot([styles.parts, hasButton && styles.aboveButton]);
  return (
    <Screen edges={[]}>
      <FocusAwareStatusBar barStyle="light-content" />
      <GenericParallaxHeader
        title={product}
        hideTabs
        backgroundImage={header_image}
        backgroundGradient={[gradients.header.start, gradients.header.end]}
        clearBackground={!header_image}
        scrollY={scrollY}
        scrollViewProps={{
          style: styles.ground,
          tabIndex: 0,
          refreshControl: <PullToRefresh onRefresh={refresh} />,
        }}
        renderNavBar={(isOnPhoto) => <TopBar transparent displayBackPlate={isOnPhoto} menu={menu} />}
        renderContent={() => (
          <View style={parts}>
            <Section>
              <Text
                role="heading"
                variant="h1"
                size={titleSize}
                maxFontSizeMultiplier={largestGrowth(product, titleSize, room)}
                style={isPersonal && styles.besidePortrait}
              >
                {product}
              </Text>
              <View style={styles.row}>
                <CoachProductCoachInfo coach={coach} type={type} showCoachLabel showCoachImage={!isPersonal} />
                <CoachProductChat program={program} />
              </View>
              {line}
              {figures.length > 0 ? (
                <>
                  <Figures figures={figures} columns={figures.length} />
                  {line}
                </>
              ) : null}
            </Section>
            <CoachProductStatus program={program} />
            <CoachMessage program={program} />
            {status === 'accepted' ? <CoachProductPaymentInfo /> : null}
            <CoachProductContent program={program} />
          </View>
        )}
      />
      {isPersonal && coach ? (
        <Animated.View
          style={[
            styles.portrait,
            { opacity: over(scrollY, TOP + PORTRAIT / 2, TOP + PORTRAIT)(1, 0) },
            shifted(over(scrollY, TOP, TOP + PORTRAIT)(0, -PORTRAIT)),
          ]}
        >
          <Avatar uri={coach.user.image} name={displayName(coach.user)} size={PORTRAIT} />
        </Animated.View>
      ) : null}
      <CoachProductFloatingButton program={program} />
    </Screen>
  );
}

/**
 * The portrait starts at 260 - 73 = 187 and ends at 317, which is 57 below the header. The padding
 * of 20 and the title's least height of 44 put the row at 64 or lower, clear of it.
 * `pointerEvents` lets touches through to the page beneath the portrait.
 */
const styles = StyleSheet.create({
  ground: { backgroundColor: page_background },
  parts: { gap: 22, paddingVertical: 20 },
  aboveButton: { paddingBottom: 100 },
  // The row below begins under the portrait.
  besidePortrait: { minHeight: 44, marginRight: BESIDE_PORTRAIT },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  portrait: { position: 'absolute', top: HEADER - 73, right: GUTTER, pointerEvents: 'none' },
});
