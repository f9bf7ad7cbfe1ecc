import { type ReactNode, useRef } from 'react';
import { Platform } from 'react-native';
import { WebView } from 'react-native-webview';
import { isWebAddress } from '@/lib/addresses';
import { openLink } from './links';
import { mediaAddress } from './mediaAddress';
import { PdfPages } from './PdfPages';

export interface PdfViewProps {
  /** An http or https address. */
  address: string;
  label: string;
  /** Drawn instead of what the app can't show itself: a very large or locked document, or any on an old Android. */
  fallback: ReactNode;
  onError: (failure: { message: string }) => void;
}

export const PdfView = (props: PdfViewProps) =>
  Platform.OS === 'ios' ? <IosView {...props} /> : <PdfPages {...props} />;

function IosView({ address, label, onError }: PdfViewProps) {
  const view = useRef<WebView<object>>(null);
  return (
    <WebView<object>
      ref={view}
      source={{ uri: mediaAddress(address) }}
      aria-label={label}
      startInLoadingState
      javaScriptEnabled={false}
      incognito
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url, navigationType }) => {
        if (navigationType !== 'click') return isWebAddress(url);
        void openLink(url);
        return false;
      }}
      // The system drops pages behind other apps.
      onContentProcessDidTerminate={() => view.current?.reload()}
      onError={({ nativeEvent }) => onError({ message: nativeEvent.description })}
      onHttpError={({ nativeEvent }) => onError({ message: `HTTP ${nativeEvent.statusCode}` })}
    />
  );
}
