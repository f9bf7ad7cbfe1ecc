/*
 * Lists a program's files, cut to the first few until the member opens the rest; the same button
 * closes the list again.
 */
import { useState } from 'react';
import type { ProgramFile } from '@/api/coaching/records';
import { strings } from '@/i18n/strings';
import { ProgramFileCard } from '../ProgramFileCard';
import { ContentSection } from './ContentSection';

const SHOWN = 3;

interface Props {
  files?: ProgramFile[];
  /** Starts with the whole list. */
  showAll?: boolean;
}

/** The first documents of the coach, and at the member's wish all of them. */
export function CoachProductFiles({ files = [], showAll = false }: Props) {
  // The prop only sets the first state; changing it later neither opens nor closes the list.
  const [isOpen, setOpen] = useState(showAll);
  if (files.length === 0) return null;
  const text = strings(isOpen ? 'home.active_program.hide_button' : 'home.show_all');
  // With three files there is no button, with four it appears and three are shown.
  return (
    <ContentSection
      title={strings('home.active_program.files_header')}
      count={files.length}
      button={files.length > SHOWN && { text, showArrow: false, onPress: () => setOpen(!isOpen) }}
    >
      {(isOpen ? files : files.slice(0, SHOWN)).map((file) => (
        <ProgramFileCard key={file.url} file={file} />
      ))}
    </ContentSection>
  );
}
