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

interface FailedProps extends Props, Pick<EmptyStateProps, 'title'> {
  onRetry?: () => void;
  /** The service no longer has it, so that no other try can help. */
  gone?: boolean;
}

/** Tries again by itself when the member comes back to its screen: the connection may be back, too. */
export function FailedState(props: FailedProps) {
  const { compact, onRetry, gone, title = strings(gone ? 'kit.gone' : 'kit.load_failed') } = props;
  const again = gone ? undefined : onRetry;
  useRetryOnReturn(again);
  const retry = again && { text: strings('retry'), onPress: again };
  if (!compact) {
    return (
      <EmptyState
        icon={gone ? undefined : CloudOff}
        title={title}
        text={gone ? undefined : strings('kit.load_failed_hint')}
        action={retry}
      />
    );
  }
  return (
    <View style={styles.line}>
      <Text align="center" color={brand.colors.light_text}>
        {title}
      </Text>
      {retry ? <TextButton {...retry} color={brand.colors.primary} showArrow={false} /> : null}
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
});
