import { useEffect, useEffectEvent, useReducer, useRef, useState } from 'react';
import { ActivityIndicator, Platform, StyleSheet, View } from 'react-native';
import { isRecord, parseJson } from '@/lib/records';
import { BridgedPage, type BridgedPageHandle } from './BridgedPage';
import { openLink } from './links';
import type { PdfViewProps } from './PdfView';
import { loadPdf } from './pdfFile';

/** A multiple of four, so that each piece can be read by itself. */
const PIECE = 1024 * 1024;

async function load(address: string, signal: AbortSignal) {
  // Not after a return: an iPhone has a view of its own, and would still get the library.
  if (Platform.OS !== 'ios') {
    const [{ pdfPage }, file] = await Promise.all([import('./pdfPage'), loadPdf(address, signal)]);
    return { html: pdfPage, file };
  }
}

/** A document in a page of the app's own, for systems that have no view for it. */
export function PdfPages(props: PdfViewProps) {
  const [drops, countDrop] = useReducer((count: number) => count + 1, 0);
  return <Pages key={drops} {...props} onDropped={countDrop} />;
}

function Pages({ address, label, fallback, onError, onDropped }: PdfViewProps & { onDropped: () => void }) {
  const page = useRef<BridgedPageHandle>(null);
  const [loaded, setLoaded] = useState<Awaited<ReturnType<typeof load>>>();
  const [state, setState] = useState<'shown' | 'unsupported'>();
  const fail = useEffectEvent(onError);

  useEffect(() => {
    const loading = new AbortController();
    load(address, loading.signal).then(
      (found) => loading.signal.aborted || setLoaded(found),
      ({ message }: Error) => loading.signal.aborted || fail({ message }),
    );
    return () => loading.abort();
  }, [address]);

  /** The page asks for "more" of the file, piece by piece, until it gets an empty one. */
  const receive = (text: string) => {
    const message = parseJson(text);
    if (!isRecord(message)) return;
    const { name, value } = message;
    if (name === 'more')
      page.current?.post(loaded?.file?.slice(Number(value) * PIECE, (Number(value) + 1) * PIECE) ?? '');
    else if (name === 'link') void openLink(String(value));
    else if (name === 'failed') onError({ message: String(value) });
    else if (name === 'shown' || name === 'unsupported') setState(name);
  };

  if (state === 'unsupported' || loaded?.file === null) return fallback;
  return (
    <View style={styles.page}>
      {loaded && (
        <BridgedPage
          ref={page}
          html={loaded.html}
          baseUrl="about:blank"
          label={label}
          ground="transparent"
          scrolls
          onMessage={receive}
          // What is too much for the phone would be too much once more.
          onDropped={() => (state === 'shown' ? onDropped() : setState('unsupported'))}
        />
      )}
      {state !== 'shown' && (
        <ActivityIndicator size="large" color="#888" aria-label={label} style={StyleSheet.absoluteFill} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
