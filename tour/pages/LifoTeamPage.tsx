/*
 * Draws one graph with the fixed values of three members, using the labels from lifoLabels and
 * showing the indicators.
 */
import { brand } from '@/config/style';
import { LifoGraph } from '@/features/surveys/lifo/LifoGraph';
import { lifoLabels } from '@/features/surveys/lifo/labels';
import { strings } from '@/i18n/strings';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';

/**
 * The four values of each member add up to 90, as 29 + 16 + 19 + 26 do for Alex.
 */
const team = [
  { user: 'Alex', values: { sg: 29, ct: 16, ch: 19, ad: 26 } },
  { user: 'Maja', values: { sg: 17, ct: 29, ch: 20, ad: 24 } },
  { user: 'Noah', values: { sg: 19, ct: 23, ch: 30, ad: 18 } },
];

/** Where the members of a group stand, which no screen shows. */
export const LifoTeamPage = () => (
  <Screen background={brand.colors.container_background}>
    <TopBar title={strings('lifo.lifo')} />
    <LifoGraph {...lifoLabels()} size={300} values={team} showIndicators style={{ margin: 16 }} />
  </Screen>
);
