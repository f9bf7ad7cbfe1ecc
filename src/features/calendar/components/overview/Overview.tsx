import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { afterPaint } from '@/lib/afterPaint';
import { triggerImports } from '@/store/home/imports/actions';
import { useAppDispatch } from '@/store/hooks';
import { diaryOverview, notationsForDate } from '@/store/training/calendar';
import { Hairline } from '@/ui/layout/Hairline';
import { RefreshableScrollView } from '@/ui/lists/RefreshableScrollView';
import { isOverviewBusy, loadOverviewLists } from '../../overviewLoads';
import { ActivityLog } from '../log/ActivityLog';
import { useRefreshing } from '../useRefreshing';
import { ChallengeSection } from './ChallengeSection';
import { NoCoach } from './NoCoach';
import { ProgramSection } from './ProgramSection';
import { UpcomingSection } from './UpcomingSection';

const generic = { look: 'generic', campaign: true, pagesUpcoming: false, recent: { types: 'workout' } } as const;

const variants = {
  generic,
  whiteLabel: generic,
  marvo: { look: 'marvo', campaign: false, pagesUpcoming: true, recent: {} },
} as const;

/** The first tab of my training: challenges, programs and the coming days, over the activity log. */
export function Overview({ variant }: { variant: keyof typeof variants }) {
  const dispatch = useAppDispatch();
  const focused = useIsFocused();
  const [importsDone, setImportsDone] = useState(false);
  const { look, campaign, pagesUpcoming, recent } = variants[variant];

  const reload = () => {
    void dispatch(diaryOverview());
    dispatch(loadOverviewLists(recent));
    void dispatch(triggerImports()).then(() => setImportsDone(true));
  };
  const refresh = useRefreshing(() => {
    reload();
    void dispatch(notationsForDate());
  }, isOverviewBusy);
  const onFocus = useEffectEvent(reload);
  // What is saved shows first.
  useEffect(() => (focused ? afterPaint(onFocus) : undefined), [focused]);

  const whileLoading = importsDone ? 'hideTitle' : 'announce';
  return (
    <RefreshableScrollView {...refresh} contentContainerStyle={styles.page}>
      <ChallengeSection withCampaign={campaign} whileLoading={variant === 'generic' ? whileLoading : undefined} />
      {variant === 'whiteLabel' ? <NoCoach variant={variant} /> : null}
      <ProgramSection variant={look} />
      <UpcomingSection paged={pagesUpcoming} />
      <Hairline style={styles.separator} />
      <ActivityLog variant={look} />
    </RefreshableScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  // With nothing above it, it hides under the line of the tabs.
  separator: { marginTop: -1, backgroundColor: brand.colors.border },
});
