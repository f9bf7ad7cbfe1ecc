import CloudOff from 'lucide-react-native/icons/cloud-off';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { TextButton } from '../buttons/TextButton';
import { Text } from '../text/Text';
import { EmptyState, type EmptyStateProps } from './EmptyState';
import { useRetryOnReturn } from './useRetryOnReturn';

export const STATUS_LINE_HEIGHT = 64;

interface Props {
  /** One line, for below contents that are already shown. */
  compact?: boolean;
}

interface LoadingProps extends Props {
  /** Says under the spinner what is on its way. */
  text?: string;
  /** Of the first card that is on its way, in whose place the spinner turns. */
  height?: number;
}

export function LoadingState({ compact, text, height }: LoadingProps) {
  return (
    <View style={[compact ? styles.line : styles.page, !compact && !!height && { flexGrow: 0, height, padding: 0 }]}>
      <ActivityIndicator
        role="progressbar"
        aria-label={strings('kit.loading')}
        size={compact ? 'small' : 'large'}
        color={brand.colors.primary}
      />
      {text ? <Text color={brand.colors.light_text}>{text}</Text> : null}
    </View>
  );
}

interface FailedProps extends Props, Pick<EmptyStateProps, 'color'> {
  onRetry?: () => void;
}

/** Tries again by itself when the member comes back to its screen: the connection may be back, too. */
export function FailedState({ compact, onRetry, color }: FailedProps) {
  useRetryOnReturn(onRetry);
  const retry = onRetry && { text: strings('retry'), onPress: onRetry };
  if (!compact) {
    return (
      <EmptyState
        icon={CloudOff}
        title={strings('kit.load_failed')}
        text={strings('kit.load_failed_hint')}
        action={retry}
        color={color}
      />
    );
  }
  return (
    <View style={styles.line}>
      <Text color={color ?? brand.colors.light_text}>{strings('kit.load_failed')}</Text>
      {retry ? (
        <TextButton {...retry} color={color ?? brand.colors.primary} showArrow={false} textStyle={styles.retry} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 48 },
  line: {
    minHeight: STATUS_LINE_HEIGHT,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 12,
  },
  retry: { fontSize: 14 },
});
