import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView, type WebViewProps } from '@/platform/WebView';
import { LoadingState } from '../lists/LoadStates';

type Props = Pick<WebViewProps, 'label' | 'shouldLoad' | 'cacheEnabled' | 'onNavigationStateChange'> & { uri: string };

/** A web page that fills its room, under a spinner until it has loaded. */
export function WebPage({ uri, ...props }: Props) {
  const [loaded, setLoaded] = useState(false);
  return (
    <View style={styles.page}>
      <WebView {...props} source={{ uri }} onLoadEnd={() => setLoaded(true)} />
      {loaded ? null : (
        <View style={[StyleSheet.absoluteFill, styles.page]}>
          <LoadingState />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'white' } });
