import type * as Phone from './pdfFile';

/** Typed as a PDF whatever the service calls it, so that no browser takes it for a page. */
export async function downloadPdf(address: string, signal: AbortSignal): Promise<Blob> {
  const reply = await fetch(address, { signal, credentials: 'omit' });
  if (!reply.ok) throw new Error(`HTTP ${reply.status}`);
  const bytes = await reply.blob();
  if (!(await bytes.slice(0, 1024).text()).includes('%PDF-')) throw new Error('Not a PDF document');
  return new Blob([bytes], { type: 'application/pdf' });
}

export const loadPdf: typeof Phone.loadPdf = async (address, signal) => {
  const file = await downloadPdf(address, signal);
  return new Promise((resolve) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result).replace(/^.*,/, ''));
    reader.readAsDataURL(file);
  });
};
