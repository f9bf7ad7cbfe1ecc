/*
 * Shows a PDF in the browser's own viewer where there is one, and otherwise in the app's PdfPages.
 * For the viewer the file is downloaded first and handed to a frame as an object URL.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { PdfPages } from './PdfPages';
import type * as Phone from './PdfView';
import { downloadPdf } from './pdfFile.web';

export const PdfView: typeof Phone.PdfView = (props) =>
  navigator.pdfViewerEnabled ? <BrowserView {...props} /> : <PdfPages {...props} />;

/** The browser's viewer does not run in a sandboxed frame, so the frame only ever gets bytes that are typed as a PDF. */
function BrowserView({ address, label, onError }: Phone.PdfViewProps) {
  const [copy, setCopy] = useState<string>();
  const fail = useEffectEvent(onError);

  useEffect(() => {
    const loading = new AbortController();
    let made = '';
    downloadPdf(address, loading.signal).then(
      (file) => {
        // By now the cleanup has run, and nothing would be left to revoke a URL made here.
        if (loading.signal.aborted) return;
        made = URL.createObjectURL(file);
        setCopy(made);
      },
      ({ message }: Error) => loading.signal.aborted || fail({ message }),
    );
    // Runs for a new address too, since an object URL keeps its file in memory until it is
    // revoked.
    return () => {
      loading.abort();
      URL.revokeObjectURL(made);
    };
  }, [address]);

  if (!copy) return <ActivityIndicator size="large" color="#888" aria-label={label} style={{ flex: 1 }} />;
  return <iframe title={label} src={`${copy}#toolbar=0&view=FitH`} style={{ flex: 1, width: '100%', border: 0 }} />;
}
