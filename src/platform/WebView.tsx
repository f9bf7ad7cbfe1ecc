import { useReducer, useRef } from 'react';
import { Platform, type StyleProp, type ViewStyle } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import type { ShouldStartLoadRequest } from 'react-native-webview/lib/WebViewTypes';
import { appAddressOf, isWebAddress, schemeOf } from '@/lib/addresses';
import { openLink } from './links';
import { usePagesKeepNothing } from './pageMemory';

export interface WebViewHandle {
  stopLoading(): void;
}

export interface WebViewProps {
  /** A page at an http or https address, or the video host's embed page, which gets no way to talk to the app. */
  source: { uri: string } | { html: string };
  /** What a screen reader calls the page. */
  label: string;
  style?: StyleProp<ViewStyle>;
  cacheEnabled?: boolean;
  /** Lets the page's videos start by themselves. */
  autoplay?: boolean;
  /** Lets the page scroll by itself where the screen around it scrolls too. */
  scrollsInside?: boolean;
  /** Asked before the page goes on to another address. False keeps the page as it is. */
  shouldLoad?: (address: string) => boolean;
  /** Schemes of other apps that the page may open. */
  appSchemes?: readonly string[];
  /** None of these apps is on the phone. */
  onAppMissing?: () => void;
  onNavigationStateChange?: (state: { url: string }, handle: WebViewHandle) => void;
  /** The member touches the page. */
  onUse?: () => void;
  onLoadEnd?: () => void;
  onError?: (failure: { description: string }) => void;
  /** Android has dropped the page. Without it, that is a failure like any other. */
  onDropped?: () => void;
}

/** On Android, a page plays on behind other apps. Videos in a frame are the video host's, which listens to such messages. */
const PAUSE_UNSEEN = `document.addEventListener('visibilitychange', () => {
  if (!document.hidden) return;
  for (const video of document.querySelectorAll('video')) video.pause();
  for (const frame of document.querySelectorAll('iframe')) frame.contentWindow.postMessage('{"method":"pause"}', '*');
});`;

/** Draws nothing for an address that is not on the web. */
export function WebView({ source, label, autoplay, shouldLoad, onNavigationStateChange, ...props }: WebViewProps) {
  const { appSchemes = [] } = props;
  const view = useRef<NativeWebView<object>>(null);
  const [drawings, drawAnew] = useReducer((count: number) => count + 1, 0);
  /** Whether each address that was judged may load. */
  const answers = useRef(new Map<string, boolean>());
  const incognito = usePagesKeepNothing();
  if (incognito === undefined || ('uri' in source && !isWebAddress(source.uri))) return null;

  const isForApp = (url: string) => appSchemes.includes(schemeOf(appAddressOf(url)));

  /** To the system go mail addresses, phone numbers and what is for an app that the page may open. It refuses the rest. */
  const leave = async (url: string) => {
    if (!(await openLink(appAddressOf(url), appSchemes)) && isForApp(url)) props.onAppMissing?.();
  };

  const mayLoad = ({ url, isTopFrame }: Partial<ShouldStartLoadRequest> & { url: string }) => {
    // Inline pages and new frames start out at these.
    if (url === 'about:blank' || url === 'about:srcdoc') return true;
    // A bank's page often stands in a frame.
    if (isTopFrame === false && !isForApp(url)) return isWebAddress(url);
    if ('uri' in source && url === source.uri) return true;
    if (!url || shouldLoad?.(url) === false) return false;
    if (isWebAddress(url)) return true;
    void leave(url);
    return false;
  };

  const answer = (request: ShouldStartLoadRequest) => {
    const loads = mayLoad(request);
    if (request.isTopFrame !== false) answers.current.set(request.url, loads);
    return loads;
  };

  /**
   * Android loads a page when the answer takes a quarter of a second, and does not ask about every redirect. So a page
   * that has arrived, or failed to, is judged too, unless it was before.
   */
  const mayStay = (url: string) => {
    const stays = answers.current.get(url) ?? (isWebAddress(url) || isForApp(url) ? mayLoad({ url }) : true);
    answers.current.set(url, stays);
    if (!stays) view.current?.stopLoading();
    return stays;
  };

  return (
    <NativeWebView<object>
      key={drawings}
      ref={view}
      source={source}
      aria-label={label}
      style={props.style}
      cacheEnabled={props.cacheEnabled ?? true}
      incognito={incognito}
      // Anything off this list would be handed to the system unasked, so all of it goes through `mayLoad`.
      originWhitelist={['*']}
      nestedScrollEnabled={props.scrollsInside}
      // On Android, any page would get the member's position unasked, once the app may read it.
      geolocationEnabled={false}
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      mediaPlaybackRequiresUserAction={!autoplay}
      injectedJavaScript={autoplay && Platform.OS === 'android' ? PAUSE_UNSEEN : undefined}
      onShouldStartLoadWithRequest={answer}
      onOpenWindow={({ nativeEvent: { targetUrl } }) => (shouldLoad?.(targetUrl) ?? true) && leave(targetUrl)}
      onNavigationStateChange={({ url }) => {
        if (mayStay(url)) onNavigationStateChange?.({ url }, { stopLoading: () => view.current?.stopLoading() });
      }}
      // Also a swipe that goes back begins on the page, but the phone then takes the touch away before it ends.
      onTouchEnd={props.onUse}
      onLoadEnd={() => props.onLoadEnd?.()}
      // The system drops pages to make room, such as for the bank's app. Android's view is of no more use then, and a
      // video's page may have no address from which to load again.
      onContentProcessDidTerminate={() => (autoplay ? drawAnew() : view.current?.reload())}
      onRenderProcessGone={() => {
        if (autoplay) drawAnew();
        else if (props.onDropped) props.onDropped();
        else props.onError?.({ description: 'The system has dropped the page' });
      }}
      onError={(event) => {
        const { url, description } = event.nativeEvent;
        if (mayStay(url)) props.onError?.({ description });
        else event.preventDefault();
      }}
    />
  );
}
