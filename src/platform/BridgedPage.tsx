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
  /** A page without a site ("about:blank") cannot go to one. */
  baseUrl: string;
  label: string;
  ground?: string;
  scrolls?: boolean;
  onMessage: (text: string) => void;
  /** The system has dropped the page behind another app, with all that it held. Draw it anew, with another key. */
  onDropped: () => void;
  ref: Ref<BridgedPageHandle>;
}

/** A web view with a message channel, whose media plays inline and without a tap. It fills its parent. */
export function BridgedPage({
  html,
  baseUrl,
  label,
  ground = '#000',
  scrolls = false,
  onMessage,
  onDropped,
  ref,
}: Props) {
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
      onShouldStartLoadWithRequest={({ url }) =>
        url.startsWith('about:') || (isWebAddress(baseUrl) && isWebAddress(url))
      }
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      scrollEnabled={scrolls}
      style={{ backgroundColor: ground }}
      onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
      onContentProcessDidTerminate={onDropped}
      onRenderProcessGone={onDropped}
    />
  );
}
