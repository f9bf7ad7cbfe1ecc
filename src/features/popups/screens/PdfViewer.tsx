/*
 * Shows the PDF at the address in the route's parameters, under a bar titled with the last part of
 * that address. One flag, `failed`, decides between the document and a retry view.
 */
import { useState } from 'react';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { isWebAddress } from '@/lib/addresses';
import type { ScreenProps } from '@/navigation/types';
import { useKeepAwake } from '@/platform/keepAwake';
import { openLink } from '@/platform/links';
import { PdfView } from '@/platform/PdfView';
import { showMessage } from '@/store/dialogs';
import { TopBar } from '@/ui/bars/TopBar';
import { Screen } from '@/ui/layout/Screen';
import { EmptyState } from '@/ui/lists/EmptyState';
import { FailedState } from '@/ui/lists/LoadStates';
import { useIsInView } from '@/ui/lists/useReturn';

export function PdfViewer({ route }: ScreenProps<'pdf_viewer'>) {
  const { src = '' } = route.params;
  // `plans/week1.pdf` gives `week1.pdf`. A missing address or a closing slash leaves an empty last
  // part, which `||` replaces and `??` would keep.
  const title = src.split('/').at(-1) || strings('kit.pdf_viewer');
  const [failed, setFailed] = useState(false);
  // Members train by it.
  useKeepAwake(useIsInView());

  // The flag takes PdfView off the screen. Retrying clears it and mounts a new PdfView, which
  // starts over.
  const fail = () => {
    setFailed(true);
    showMessage(strings('kit.pdf_failed'), strings('connection_error'));
  };
  const openOutside = (
    <EmptyState
      icon="file"
      text={strings('kit.pdf_opens_outside')}
      action={{ text: strings('kit.open_pdf'), onPress: () => openLink(src) }}
    />
  );

  // The address is checked first, so one that fails the check reaches neither PdfView nor the link
  // in its fallback.
  const contents = () => {
    if (!isWebAddress(src)) return <EmptyState icon="file" text={strings('kit.page_unavailable')} />;
    if (failed) return <FailedState onRetry={() => setFailed(false)} />;
    return <PdfView address={src} label={title} fallback={openOutside} onError={fail} />;
  };

  return (
    <Screen background={brand.colors.container_background}>
      <TopBar title={title} />
      {contents()}
    </Screen>
  );
}
