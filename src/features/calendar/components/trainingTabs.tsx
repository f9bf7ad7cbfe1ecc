/*
 * Builds the list of inner tabs for a variant, with some tabs depending on the edition. Each tab
 * pairs a route name and a translated title with a component that takes no props.
 */
import type { FunctionComponent } from 'react';
import { KOVANTA, TORVANE } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { Lifo } from '@/features/me/parts';
import { StatisticsScene } from '@/features/statistics/parts';
import { strings } from '@/i18n/strings';
import type { TabScreen } from '@/ui/bars/TabNavigator';
import { lazyPart } from '@/ui/lazyPart';
import { Overview } from './overview/Overview';

export type TrainingVariant = 'generic' | 'whiteLabel' | 'marvo' | 'fendra';

// Only one edition shows these, so the others' starts go without them.
const FendraOverview = lazyPart(() => import('./overview/FendraOverview').then((m) => m.FendraOverview), {
  isPage: true,
});
const FendraCalendar = lazyPart(() => import('./log/FendraCalendar').then((m) => m.FendraCalendar), { isPage: true });

/**
 * These wrappers fix the variant, and live outside `trainingTabs` to stay the same components
 * between calls. Ones created inside it would be new types each time, and React would remount the
 * page and lose its state.
 */
const GenericOverview = () => <Overview variant="generic" />;
const WhiteLabelOverview = () => <Overview variant="whiteLabel" />;
const MarvoOverview = () => <Overview variant="marvo" />;

const tab = (name: string, title: string, component: FunctionComponent): TabScreen => ({
  name,
  options: { title },
  component,
});

/** The inner tabs of my training, in order. */
export function trainingTabs(variant: TrainingVariant): (TabScreen | false)[] {
  // An edition check that fails leaves `false` in its place, so whoever uses the list has to skip
  // such entries.
  const overview = (component: FunctionComponent) => tab('Overview', strings('overview'), component);
  const statistics = tab('Statistics', strings('statistics.title'), StatisticsScene);
  switch (variant) {
    case 'generic':
      return [
        overview(GenericOverview),
        !isWL(KOVANTA) && statistics,
        isWL(TORVANE) && tab('LIFO', strings('lifo.lifo'), Lifo),
      ];
    // Only the title differs from the other overviews; the route name stays the same.
    case 'whiteLabel':
      return [tab('Overview', strings('home.training_title'), WhiteLabelOverview), statistics];
    case 'marvo':
      return [overview(MarvoOverview), !isWL(TORVANE) && statistics];
    case 'fendra':
      return [overview(FendraOverview), tab('Calendar', strings('calendar'), FendraCalendar), statistics];
  }
}
