import { type Ref, useImperativeHandle, useRef } from 'react';
import { Platform } from 'react-native';
import { WebView } from 'react-native-webview';
import { isWebAddress } from '@/lib/addresses';

export interface BridgedPageHandle {
  /** Arrives in the page as a "message" event of its window. */
  post(text: string): void;
}

interface Props {
  /** A fixed page of the app's own, never text from a service: the page can talk to the app. */
  html: string;
  baseUrl: string;
  label: string;
  onMessage: (text: string) => void;
  /** The system has dropped the page behind another app, with all that it held. Draw it anew, with another key. */
  onDropped: () => void;
  ref: Ref<BridgedPageHandle>;
}

/** A web view with a message channel, whose media plays inline and without a tap. It fills its parent. */
export function BridgedPage({ html, baseUrl, label, onMessage, onDropped, ref }: Props) {
  const view = useRef<WebView<object>>(null);
  useImperativeHandle(ref, () => ({
    post: (data) =>
      view.current?.injectJavaScript(`dispatchEvent(new MessageEvent('message', ${JSON.stringify({ data })})); true`),
  }));

  return (
    <WebView<object>
      ref={view}
      source={{ html, baseUrl }}
      aria-label={label}
      // Android would remove the cookies of every page.
      incognito={Platform.OS === 'ios'}
      originWhitelist={['*']}
      geolocationEnabled={false}
      onShouldStartLoadWithRequest={({ url }) => url.startsWith('about:') || isWebAddress(url)}
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      scrollEnabled={false}
      style={{ backgroundColor: '#000' }}
      onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
      onContentProcessDidTerminate={onDropped}
      onRenderProcessGone={onDropped}
    />
  );
}
