import { useEffectEvent, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import type * as Phone from './BridgedPage';

/** The frame has no origin, so neither the page nor a script that it loads can reach the app's storage. */
export const BridgedPage: typeof Phone.BridgedPage = ({ html, label, scrolls, onMessage, ref }) => {
  const frame = useRef<HTMLIFrameElement>(null);
  useImperativeHandle(ref, () => ({ post: (text) => frame.current?.contentWindow?.postMessage(text, '*') }));

  const receive = useEffectEvent(({ source, data }: MessageEvent<unknown>) => {
    if (source && source === frame.current?.contentWindow && typeof data === 'string') onMessage(data);
  });

  // Before the frame can have loaded, or its first message would be lost.
  useLayoutEffect(() => {
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, []);

  return (
    <iframe
      ref={frame}
      title={label}
      srcDoc={html}
      sandbox="allow-scripts"
      allow="autoplay *"
      tabIndex={scrolls ? 0 : -1}
      style={{ flex: 1, width: '100%', minHeight: 0, border: 0 }}
    />
  );
};
