import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { ChallengeRecord } from '@/api/challenges/records';
import { brand } from '@/config/style';
import { isGoalAchieved } from '@/store/challenges/goals';
import { useLargeTitle } from '@/ui/headers/useLargeTitle';
import { PageFooter } from '@/ui/layout/PageFooter';
import { RefreshableScrollView } from '@/ui/lists/RefreshableScrollView';
import { useTextScale } from '@/ui/text/useTextScale';
import { CustomWebView } from '@/ui/web/CustomWebView';
import { CrewliftInfoView } from '../company/CrewliftInfoView';
import type { ProgramView } from '../company/LinkedProgram';
import { CompleteButton } from './CompleteButton';
import { JoinButton } from './JoinButton';
import { headerHeight, Presentation } from './Presentation';

interface Props {
  challenge: ChallengeRecord;
  /** Whether it is a part of another page, which scrolls. */
  secondary?: boolean;
  /** Draws the coaching program that goes with a company challenge. */
  programView?: ProgramView;
  /** How many times the challenge has been brought up to date. */
  version?: number;
  onRefresh?: () => unknown;
}

/** What a challenge is about, how the member is doing, and the way in. */
export function ChallengeInfoView({ challenge, secondary = false, version, ...props }: Props) {
  const { id, type, header, participant_info } = challenge;
  const { status } = participant_info;
  const isOpenGoal = type === 'textgoal' && status === 'active';
  // The mark stands where the goal was achieved, and not on a goal of last year.
  const [wasOpen, setWasOpen] = useState(false);
  if (isOpenGoal && !wasOpen) setWasOpen(true);
  const [isMarked, setMarked] = useState(false);
  const isGoalDone = isMarked || (wasOpen && isGoalAchieved(status));
  const { width } = useWindowDimensions();
  const isNamed = !secondary && type !== 'company_challenge' && !!header;
  // The name stands in the middle of the last 92 points, and higher in a larger text.
  const foot = headerHeight(width) - 46 * useTextScale();
  const onScroll = useLargeTitle(isNamed ? foot : null);
  if (participant_info.participating && type === 'company_challenge') {
    return <CrewliftInfoView {...props} challenge={challenge} primary={!secondary} />;
  }

  const button = participant_info.participating ? (
    (isOpenGoal || isGoalDone) && <CompleteButton challengeId={id} isDone={isGoalDone} onDone={() => setMarked(true)} />
  ) : (
    <JoinButton challenge={challenge} />
  );
  const figures = participant_info.participating ? participant_info.mobile_stats_url : undefined;
  const counted = Object.keys(participant_info.selected_activities ?? {});
  const contents = (
    <>
      {type === 'company_challenge' ? null : <Presentation challenge={challenge} />}
      {figures ? (
        <View style={styles.figures}>
          {/* The page tells how the member is doing, and must be loaded anew when that changes. */}
          <CustomWebView key={String([version, isGoalDone, ...counted])} source={{ uri: figures }} />
        </View>
      ) : null}
    </>
  );
  if (secondary) {
    return (
      <View style={styles.part}>
        {contents}
        {button}
      </View>
    );
  }
  return (
    <View style={styles.page}>
      <RefreshableScrollView
        tabIndex={0}
        scrollEventThrottle={16}
        onScroll={onScroll}
        onRefresh={props.onRefresh}
        contentContainerStyle={[styles.content, !figures && styles.foot]}
      >
        {contents}
      </RefreshableScrollView>
      {button ? <PageFooter>{button}</PageFooter> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: brand.colors.container_background },
  part: { gap: 16 },
  content: { flexGrow: 1 },
  // The page of figures has a ground of its own, down to the button.
  foot: { paddingBottom: 16 },
  figures: { flexGrow: 1, minHeight: 360 },
});
