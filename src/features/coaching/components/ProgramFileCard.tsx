/*
 * Turns a program's file into a document card whose icon and label depend on whether it is a
 * nutrition plan.
 */
import type { ProgramFile } from '@/api/coaching/records';
import { DocumentCard } from '@/features/media/components/DocumentCard';
import { strings } from '@/i18n/strings';

/** A nutrition plan, or another document of the coach. */
export function ProgramFileCard({ file: { type, name, url, filetype } }: { file: ProgramFile }) {
  // Every type but nutrition shares one label; the file type follows it in capitals, as in PDF.
  const kind = type === 'nutrition' ? 'nutrition' : 'other';
  return (
    <DocumentCard
      title={name}
      kind={`${strings(`home.active_program.${kind}`)} ${filetype.toUpperCase()}`}
      url={url}
      icon={type === 'nutrition' ? 'nutrition' : 'file'}
    />
  );
}
