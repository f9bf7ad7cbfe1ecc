/*
 * Shows the result of the lifestyle test as a polar chart of the scores, with a text for each
 * judged area below it. If none of the known areas has a result, an empty state is shown instead.
 * Chart and texts read the same record but may differ in order, and keys outside the list of areas
 * are left out of both.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import type { HealthProfile } from '@/api/user/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { TopBar } from '@/ui/bars/TopBar';
import { PolarChart } from '@/ui/charts/PolarChart';
import { Screen } from '@/ui/layout/Screen';
import { EmptyState } from '@/ui/lists/EmptyState';
import { RefreshableScrollView } from '@/ui/lists/RefreshableScrollView';
import { Text } from '@/ui/text/Text';

/** In the order of their texts. */
const areas = ['exercise', 'diet', 'body', 'alcohol', 'tobacco', 'mental'] as const;

/**
 * Follows from the list, so an area added there also needs its own lifestyle_header text.
 */
type Area = (typeof areas)[number];

/**
 * Object.entries gives its keys as plain strings. This check narrows them, so that headingOf
 * accepts them.
 */
const isArea = (key: string): key is Area => areas.some((area) => area === key);
const headingOf = (area: Area) => strings(`home.profile.lifestyle_header_${area}`);

/**
 * Sets the end of the chart's scale, so the rings do not depend on the member's highest score.
 */
const BEST_SCORE = 10;

/** How the member lives, as the lifestyle test judges it. */
export function HealthResultsScene({ healthProfile = {} }: { healthProfile?: HealthProfile }) {
  // A missing profile and a profile without categorys both end as an empty record, and so in the
  // empty state.
  const { categorys = {} } = healthProfile;
  const title = strings('home.profile.lifestyle_profile_header');
  const { start, end } = brand.colors.gradients.header;
  // Results for mental and diet give diet, mental here, whatever order they came in.
  const judged = areas.filter((area) => categorys[area]);
  // The chart keeps the service's order.
  const values = Object.entries(categorys).flatMap(([key, { score }]) =>
    isArea(key) ? { title: headingOf(key), value: score } : [],
  );
  return (
    <Screen background={brand.colors.container_background} edges={['top']}>
      <TopBar title={title} />
      {judged.length === 0 ? (
        <EmptyState icon="tests" text={strings('home.profile.lifestyle_profile_description_not_done')} />
      ) : (
        <RefreshableScrollView tabIndex={0}>
          <LinearGradient colors={[start, end]} style={styles.chart}>
            <PolarChart label={title} values={values} max={BEST_SCORE} />
          </LinearGradient>
          {judged.map((area, index) => (
            <View key={area} style={[styles.section, index > 0 && styles.ruled]}>
              <Text role="heading" variant="h2">
                {headingOf(area)}
              </Text>
              <Text variant="h7" size={16}>
                {categorys[area]?.preamble}
              </Text>
              <Text size={16} style={styles.text}>
                {categorys[area]?.text}
              </Text>
            </View>
          ))}
        </RefreshableScrollView>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  // The title below the rings may have a second line.
  chart: { paddingBottom: 8 },
  section: { gap: 8, marginHorizontal: 20, paddingVertical: 20 },
  ruled: { borderTopWidth: 1, borderTopColor: brand.colors.border },
  text: { lineHeight: 23 },
});
