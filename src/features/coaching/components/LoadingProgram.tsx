import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { Text } from '@/ui/text/Text';

interface Props {
  /** After a failure that left nothing to show. */
  failed?: boolean;
  onRetry?: () => void;
}

/** Stands in a program's place until it has come. */
export function LoadingProgram({ failed, onRetry }: Props) {
  if (failed) return <FailedState onRetry={onRetry} />;
  return (
    <View style={styles.page}>
      <Text variant="header">{strings('home.active_program.loading')}</Text>
      <View>
        <LoadingState />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
