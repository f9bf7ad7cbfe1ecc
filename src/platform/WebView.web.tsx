import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { isWebAddress } from '@/lib/addresses';
import { isRecord } from '@/lib/records';
import { openLink } from './links';
import type * as Phone from './WebView';

/** A page of the app's own origin must not keep that origin, or it could read the member's tokens. */
const isForeign = (address: string) => URL.canParse(address) && new URL(address).origin !== location.origin;

/**
 * A browser does not tell where a frame goes, so the sandbox's pages say it themselves: `wants` asks leave to
 * follow a link and is answered with `go`; `arrived` names the page that has loaded.
 */
export const WebView: typeof Phone.WebView = ({ source, label, style, autoplay, ...events }) => {
  const frame = useRef<HTMLIFrameElement>(null);

  const onMessage = useEffectEvent(({ source: sender, data }: MessageEvent<unknown>) => {
    const page = frame.current?.contentWindow;
    if (!page || sender !== page || !('uri' in source) || !isRecord(data) || typeof data.url !== 'string') return;
    const { type, url } = data;
    // The page has loaded by the time it reports, so there is nothing left to stop.
    if (type === 'arrived') events.onNavigationStateChange?.({ url }, { stopLoading: () => {} });
    if (type !== 'wants' || events.shouldLoad?.(url) === false) return;
    if (isWebAddress(url)) page.postMessage({ type: 'go', url }, '*');
    else void openLink(url, events.appSchemes);
  });

  // The only sign of a touch in a frame of another origin.
  const onBlur = useEffectEvent(() => {
    if (document.activeElement === frame.current) events.onUse?.();
  });

  useEffect(() => {
    window.addEventListener('message', onMessage);
    window.addEventListener('blur', onBlur);
    return () => {
      window.removeEventListener('message', onMessage);
      window.removeEventListener('blur', onBlur);
    };
  }, []);

  if ('uri' in source && !isWebAddress(source.uri)) return null;
  const content =
    'uri' in source
      ? { src: source.uri, sandbox: `allow-scripts allow-forms${isForeign(source.uri) ? ' allow-same-origin' : ''}` }
      : { srcDoc: source.html, sandbox: 'allow-scripts' };

  // Chromium keeps nothing of such a frame, neither in its cache nor as a cookie.
  const keepsNothing = events.cacheEnabled === false && { credentialless: true };

  return (
    <View style={[styles.holder, style]}>
      <iframe
        ref={frame}
        title={label}
        allow={autoplay ? 'autoplay *; fullscreen *' : 'fullscreen *'}
        referrerPolicy="no-referrer"
        style={{ flex: 1, width: '100%', minHeight: 0, border: 0 }}
        onLoad={() => events.onLoadEnd?.()}
        {...content}
        {...keepsNothing}
      />
    </View>
  );
};

const styles = StyleSheet.create({ holder: { flex: 1 } });
