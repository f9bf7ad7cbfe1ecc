import { type ReactNode, useRef } from 'react';
import { Platform } from 'react-native';
import { WebView } from 'react-native-webview';
import { isWebAddress } from '@/lib/addresses';
import { openLink } from './links';
import { mediaAddress } from './mediaAddress';

export interface PdfViewProps {
  /** An http or https address. */
  address: string;
  label: string;
  /** Drawn instead where the system has no PDF view to embed: on Android, and in some mobile browsers. */
  fallback: ReactNode;
  onError: (failure: { message: string }) => void;
}

export function PdfView({ address, label, fallback, onError }: PdfViewProps): ReactNode {
  const view = useRef<WebView<object>>(null);
  if (Platform.OS !== 'ios') return fallback;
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
