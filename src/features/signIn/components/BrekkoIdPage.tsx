/*
 * Shows a web page and covers it with a spinner until its first load ends. `shouldLoad` goes
 * straight to the web view, so the caller decides which addresses open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { WebView } from '@/platform/WebView';
import { LoadingState } from '@/ui/lists/LoadStates';

/** One of the Brekko ID pages, under a spinner until it has loaded. */
export function BrekkoIdPage({ uri, shouldLoad }: { uri: string; shouldLoad: (address: string) => boolean }) {
  // This never goes back to false, so further pages in the same view load without a spinner.
  const [loaded, setLoaded] = useState(false);
  return (
    <View style={styles.page}>
      <WebView
        source={{ uri }}
        label={strings('brekko_id.web_title')}
        shouldLoad={shouldLoad}
        onLoadEnd={() => setLoaded(true)}
      />
      {loaded ? null : (
        <View style={[StyleSheet.absoluteFill, styles.page]}>
          <LoadingState />
        </View>
      )}
    </View>
  );
}

/**
 * Shared by the frame and the cover, whose white ground hides the page while it is being built.
 */
const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'white' } });
