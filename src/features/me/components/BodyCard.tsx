/*
 * Shows the member's weight as a line graph with figures below it. With fewer than two
 * measurements an explanation takes the place of both, even if there is a current weight. The
 * stored values are in kilograms, and the member's unit comes in only when they are drawn.
 */
import type { WeightStats } from '@/api/statistics/records';
import { brand } from '@/config/style';
import { useUnits } from '@/features/common/useUnits';
import { strings } from '@/i18n/strings';
import { weightText } from '@/i18n/unitTexts';
import { getWeightInLocalUnit } from '@/lib/units';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { GeneralLineGraph } from '@/ui/charts/GeneralLineGraph';
import { Figures } from '@/ui/layout/StatsCard';
import { Text } from '@/ui/text/Text';
import { rangeFigures } from '../rangeFigures';
import { MeCard } from './MeCard';

/** The member's weight over the last eight weeks. */
export function BodyCard({ notations = [], current_weight }: WeightStats) {
  const unit = useUnits().weight;
  const title = strings('home.profile.stats_body');
  // Kept in kilograms, because the figures hand each value to weightText together with the unit.
  // Only the graph is given converted numbers.
  const values = notations.map(({ value }) => value);
  return (
    <MeCard
      title={title}
      period={strings('home.profile.last_eight_weeks')}
      onMore={() => ReactNavigationActions.statsScene({ initialTab: 1 })}
    >
      {notations.length < 2 ? (
        <Text color={brand.colors.light_text}>
          {strings('home.profile.no_weight_stats_explanation', { tab_name: strings('tabbar.my_training_title') })}
        </Text>
      ) : (
        <>
          <GeneralLineGraph
            label={title}
            notations={notations.map(({ date, value }) => ({ date, value: getWeightInLocalUnit(value, unit) }))}
          />
          <Figures columns={4} figures={rangeFigures(values, (kg) => weightText(kg, unit), current_weight?.value)} />
        </>
      )}
    </MeCard>
  );
}
