/*
 * Fills a picker's screen for as long as there is no catalogue to show: a spinner with a text
 * while `loading`, otherwise a failure text with a button that calls `onRetry`. The bar with the
 * title stays in both cases.
 */
import CloudOff from 'lucide-react-native/icons/cloud-off';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { EmptyState } from '@/ui/lists/EmptyState';
import { Text } from '@/ui/text/Text';

interface Props {
  title: string;
  /**
   * Becomes part of the text keys: 'exercises' gives `log_activity.getting_exercises`, and
   * `log_activity.getting_exercises_failed` after a failure. Another value would need both texts.
   */
  of: 'activities' | 'exercises';
  loading: boolean;
  onRetry: () => void;
}

/** The whole screen of a picker that has no catalogue yet: it is on its way, or it did not come. */
export function CatalogueState({ title, of, loading, onRetry }: Props) {
  const waiting = strings(`log_activity.getting_${of}`);
  return (
    <Screen background={brand.colors.container_background}>
      <TopBar title={title} />
      {loading ? (
        <View accessible role="progressbar" aria-label={waiting} style={styles.middle}>
          <ActivityIndicator aria-hidden size="large" color={brand.colors.primary} />
          <Text color={brand.colors.light_text}>{waiting}</Text>
        </View>
      ) : (
        <EmptyState
          icon={CloudOff}
          text={strings(`log_activity.getting_${of}_failed`)}
          action={{ text: strings('retry'), onPress: onRetry }}
        />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({ middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 } });
