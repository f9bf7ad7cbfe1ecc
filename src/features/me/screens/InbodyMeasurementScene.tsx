/*
 * Lays out one scan, taken from the diary entry in the route, as a column of analyses. Its history
 * is requested separately and goes through the store: `ScanHistory` gets no props, and the
 * sections around it draw from the scan without waiting for the request.
 */
import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { ScreenProps } from '@/navigation/types';
import { useCloseRoute } from '@/navigation/useCloseRoute';
import { useAppDispatch } from '@/store/hooks';
import { loadStatHistory } from '@/store/statistics/actions';
import { FocusAwareStatusBar } from '@/ui/bars/FocusAwareStatusBar';
import { TopBar } from '@/ui/bars/TopBar';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { Screen } from '@/ui/layout/Screen';
import { RefreshableScrollView } from '@/ui/lists/RefreshableScrollView';
import { useLoad } from '@/ui/lists/useLoad';
import { MuscleFatAnalysis, ObesityAnalysis } from '../components/scan/RangeBars';
import { ScanHeader } from '../components/scan/ScanHeader';
import { ScanHistory } from '../components/scan/ScanHistory';
import { SegmentalAnalysis } from '../components/scan/SegmentalAnalysis';
import { VisceralFatLevel } from '../components/scan/VisceralFatLevel';
import { WeightControl } from '../components/scan/WeightControl';
import { historyLines, scanColors } from '../scan';

/** The results of a body-composition scan. */
export function InbodyMeasurementScene({ route }: ScreenProps<'inbodyMeasurement'>) {
  const dispatch = useAppDispatch();
  // Handed to the entry's own page as `onDeleted`, so that these results don't stay open for an
  // entry that is gone.
  const close = useCloseRoute();
  const notation = route.params.data;
  // An entry without scan data gives an empty scan. The sections still get an object, in which
  // `rangeOf` and `readSegment` find no numbers and return undefined.
  const scan = notation.data.inbody_json ?? {};

  // The order of these ids matters. When the answer carries other ids, `pastScans` takes its first
  // three series as weight, muscle and fat, in the order asked for here.
  useLoad(() => dispatch(loadStatHistory(historyLines.map(({ id }) => id))));

  return (
    <Screen topColor={scanColors.theme} edges={['top']}>
      <FocusAwareStatusBar barStyle="light-content" />
      <View style={styles.bar}>
        <TopBar transparent title={strings('home.measurements.inbody_result_title')} />
      </View>
      <RefreshableScrollView contentContainerStyle={styles.column}>
        <ScanHeader scan={scan} />
        <View style={styles.sections}>
          <SegmentalAnalysis scan={scan} />
          <MuscleFatAnalysis scan={scan} />
          <ObesityAnalysis scan={scan} />
          <ScanHistory />
          <VisceralFatLevel scan={scan} />
          <WeightControl scan={scan} />
          <GradientButton
            size="large"
            text={strings('show_more')}
            onPress={() => ReactNavigationActions.notation({ notation, onDeleted: close })}
          />
        </View>
      </RefreshableScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: scanColors.theme },
  column: { flexGrow: 1 },
  sections: { gap: 24, padding: 16, paddingBottom: 32 },
});
