import type { NotationRecord } from '@/api/diary/records';
import type { LetterParts, LetterReply } from '@/api/letters/records';
import { type Nested, route } from '../route';

type Post = NotationRecord<'image'>;

export const lettersRoutes = {
  /** The two tabs carry the names of their first screens. */
  qn_home: route<Nested | undefined>(),
  qn_letter: route<{ orderId: number }>(),
  /** `partIndex` runs from 1 to 4. `onSaved` hears the part's new text. */
  qn_create_letter_part: route<{
    partIndex: number;
    letter: Required<LetterReply>;
    onSaved?: (text: string) => void;
  }>(),
  /** By its program, or as the list of letters has it. */
  qn_my_letter: route<{ orderId: number } | { letter: LetterParts }>(),
  /** Without a post it writes a new one. `onUpdate` hears what was saved of an old one. */
  qn_create_diary_post: route<
    { item?: Post; onUpdate?: (saved: { title: string; content: string }) => void } | undefined
  >(),
  qn_read_diary_post: route<{ item: Post }>(),
  qn_my_letters: route(),
  qn_help_guide: route(),
  qn_faq: route(),
};
