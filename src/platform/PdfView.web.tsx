import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import type * as Phone from './PdfView';

/** The browser's viewer does not run in a sandboxed frame, so the frame only ever gets bytes that are typed as a PDF. */
async function download(address: string, signal: AbortSignal): Promise<Blob> {
  const reply = await fetch(address, { signal, credentials: 'omit' });
  if (!reply.ok) throw new Error(`HTTP ${reply.status}`);
  const bytes = await reply.blob();
  if (!(await bytes.slice(0, 1024).text()).includes('%PDF-')) throw new Error('Not a PDF document');
  return new Blob([bytes], { type: 'application/pdf' });
}

export const PdfView: typeof Phone.PdfView = ({ address, label, fallback, onError }) => {
  const [copy, setCopy] = useState<string>();
  const fail = useEffectEvent(onError);

  useEffect(() => {
    const loading = new AbortController();
    let made = '';
    download(address, loading.signal).then(
      (file) => {
        if (loading.signal.aborted) return;
        made = URL.createObjectURL(file);
        setCopy(made);
      },
      ({ message }: Error) => loading.signal.aborted || fail({ message }),
    );
    return () => {
      loading.abort();
      URL.revokeObjectURL(made);
    };
  }, [address]);

  if (!copy) return <ActivityIndicator size="large" color="#888" aria-label={label} style={{ flex: 1 }} />;
  if (!navigator.pdfViewerEnabled) return fallback;
  return <iframe title={label} src={`${copy}#toolbar=0&view=FitH`} style={{ flex: 1, width: '100%', border: 0 }} />;
};
