/*
 * Offers a button to the detailed statistics of weight or steps. The one key selects both the
 * statistic to open and the translated title of its screen, so another kind would need a string
 * under `statistics.` as well.
 */
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { Section } from '@/ui/layout/Section';

export function MoreStatistics({ of: key }: { of: 'weight' | 'steps' }) {
  return (
    <Section>
      <GradientButton
        text={strings('notations.show_more_statistics')}
        size="medium"
        colorPreset="primary"
        onPress={() => ReactNavigationActions.statisticDetailsScene({ title: strings(`statistics.${key}`), key })}
      />
    </Section>
  );
}
