import type { Directory } from 'expo-file-system';
import { mediaAddress } from './mediaAddress';
import { DOCUMENT_FOLDER } from './memberFiles';

/** A phone may not have the memory to hand a larger one to a page. */
const MAX_BYTES = 30 * 1024 * 1024;
const MAX_COPIES = 30;

/** A file's name for an address: the same for no two, unless they are very long. */
const nameOf = (address: string) => encodeURIComponent(address).replaceAll('_', '%5F').replaceAll('%', '_').slice(-200);

/** Android refuses an address with a space or a bracket in it, which browsers encode by themselves. */
const encoded = (address: string) => address.replace(/[\s"<>[\\\]^`{|}]|%(?![\da-f]{2})/gi, encodeURIComponent);

async function tidy(folder: Directory): Promise<void> {
  const { File } = await import('expo-file-system');
  const files = folder.list().filter((entry) => entry instanceof File);
  const byAge = files.sort((one, other) => Number(other.lastModified) - Number(one.lastModified));
  for (const file of byAge.slice(MAX_COPIES)) file.delete();
}

/**
 * A document in base64, or null if it is too large for a page. It is loaded anew each time, since a newer one may stand
 * at its address. Only without a connection it is the copy that the last time has left.
 */
export async function loadPdf(address: string, signal: AbortSignal): Promise<string | null> {
  const { Directory, File, Paths } = await import('expo-file-system');
  const folder = new Directory(Paths.cache, DOCUMENT_FOLDER);
  folder.create({ idempotent: true, intermediates: true });
  const copy = new File(folder, nameOf(address));
  // Not the copy itself: a connection that breaks leaves half a file.
  const fresh = new File(folder, `${Date.now()}.part`);
  try {
    await File.downloadFileAsync(encoded(mediaAddress(address)), fresh, { signal });
  } catch (error) {
    const isRefused = String(error).includes('response has status');
    if (signal.aborted || isRefused || !copy.exists) throw error;
    return copy.base64();
  }
  // With little memory, a phone can't even read a smaller one.
  const file = fresh.size > MAX_BYTES ? null : await fresh.base64().catch(() => null);
  if (file === null) {
    fresh.delete();
    return null;
  }
  if (!atob(file.slice(0, 1368)).includes('%PDF-')) throw new Error('Not a PDF document');
  // The next member may have signed in meanwhile.
  if (signal.aborted) fresh.delete();
  else await fresh.move(copy, { overwrite: true });
  await tidy(folder);
  return file;
}
