import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { joinTexts } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { StatisticKey } from '@/resources/__base/config';
import { Card } from '@/ui/layout/Card';
import { LoadingState } from '@/ui/lists/LoadStates';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

/** Those with a page of their own. */
type DetailKey = Exclude<StatisticKey, 'weight_lifted&distance' | 'zezo_streaks'>;

/** What the overview tells each of its cards. */
export interface CardProps {
  /** The first figures are on their way. */
  loading: boolean;
}

interface Props {
  title: string;
  /** The time that it covers. */
  period?: string;
  /** The headline, such as "12.4 km". */
  level?: string;
  /** What the headline is. */
  levelText?: string;
  /** What a press opens. */
  opens?: DetailKey;
  /** What the body shows, for a screen reader. */
  says?: string;
  /** Nothing has come that it could show, as when the service can't be reached. */
  missing?: boolean;
  loading?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

function openDetails(key: DetailKey) {
  const title = key === 'tests' ? 'test' : key === 'measurements' ? 'measurement' : key;
  ReactNavigationActions.statisticDetailsScene({ title: strings(`statistics.${title}`), key });
}

const Missing = ({ loading, compact }: { loading?: boolean; compact: boolean }) =>
  loading ? <LoadingState compact={compact} /> : <Picture name="dash" size={28} />;

/** One statistic of the overview, in short. */
export function StatisticCard({ title, period, opens, missing, loading, style, ...contents }: Props) {
  const { level, levelText, says, children } = contents;
  const [figure, ...unit] = level?.split(' ') ?? [];
  const press = opens
    ? {
        onPress: () => openDetails(opens),
        label: joinTexts([title, period, !missing && joinTexts([level, levelText], ' '), !missing && says]),
      }
    : {};
  return (
    <Card {...press} style={[styles.card, style]}>
      <View style={styles.head}>
        <Text variant="header" style={styles.title}>
          {title}
        </Text>
        {opens ? <Picture name="arrow_right" size={18} color={brand.colors.grey} /> : null}
      </View>
      {period ? (
        <Text size={12} color={brand.colors.light_text}>
          {period}
        </Text>
      ) : null}
      {missing ? (
        <Missing loading={loading} compact={!children} />
      ) : (
        <>
          {figure ? (
            <Text variant="h1" size={28} style={styles.level}>
              {figure}
              <Text size={14} color={brand.colors.light_text}>
                {` ${joinTexts([...unit, levelText], ' ')}`}
              </Text>
            </Text>
          ) : null}
          {children}
        </>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 4 },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  title: { flex: 1 },
  level: { marginTop: 4 },
});
