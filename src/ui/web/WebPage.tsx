import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView, type WebViewProps } from '@/platform/WebView';
import { FailedState, LoadingState } from '../lists/LoadStates';

type Props = Pick<
  WebViewProps,
  | 'label'
  | 'shouldLoad'
  | 'onDropped'
  | 'onUse'
  | 'appSchemes'
  | 'onAppMissing'
  | 'cacheEnabled'
  | 'scrollsInside'
  | 'onNavigationStateChange'
> & { uri: string };

/** A web page that fills its room, under a spinner until it has loaded. A browser does not tell when it can't be. */
export function WebPage({ uri, ...props }: Props) {
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  if (state === 'failed') {
    return (
      <View style={styles.page}>
        <FailedState onRetry={() => setState('loading')} />
      </View>
    );
  }
  return (
    <View style={styles.page}>
      <WebView
        {...props}
        source={{ uri }}
        onError={() => setState('failed')}
        // Also sent after a failure.
        onLoadEnd={() => setState((current) => (current === 'loading' ? 'loaded' : current))}
      />
      {state === 'loading' ? (
        <View style={[StyleSheet.absoluteFill, styles.page]}>
          <LoadingState />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'white' } });
