/*
 * Holds how each status of a program looks: the chip on its card and the note that explains an
 * application. The table is read through two functions, which differ when a status is not in it:
 * the note is then left out, while the chip falls back to another one.
 */
import type { ProgramStatus } from '@/api/workouts/hubRecords';
import { brand } from '@/config/style';
import type { TextKey } from '@/i18n/types';

/**
 * Texts are kept as keys and not as words, so the table can be built once, whatever the language
 * is.
 */
interface Look {
  /** On the program's card. */
  chip: { text: TextKey; ground: string; ink: string };
  /** What the status means for an application. An active program has nothing to explain. */
  note?: { word: TextKey; title: TextKey; text?: TextKey; mark: 'wait' | 'yes' | 'no'; color: string };
}

const { pill, error, green, light_text } = brand.colors;

/**
 * The `Record` type asks for an entry for each `ProgramStatus`, so a status added there does not
 * compile until it has a look here. `mark` is not tied to one status: accepted, pending and ended
 * programs share `yes`, and the last differs by its colour.
 */
const statuses: Record<ProgramStatus, Look> = {
  new_application: {
    chip: { text: 'home.active_program.new_application', ground: pill.bg_2, ink: '#fff' },
    note: {
      word: 'home.active_program.new_application_status',
      title: 'home.active_program.new_application_title',
      text: 'home.active_program.new_application_text',
      mark: 'wait',
      color: light_text,
    },
  },
  denied: {
    chip: { text: 'home.active_program.denied', ground: '#000', ink: '#fff' },
    note: { word: 'home.active_program.denied', title: 'home.active_program.denied_title', mark: 'no', color: error },
  },
  accepted: {
    chip: { text: 'home.active_program.accepted', ground: pill.bg_1, ink: '#000' },
    note: {
      word: 'home.active_program.accepted',
      title: 'home.active_program.accepted_title',
      mark: 'yes',
      color: green,
    },
  },
  active: { chip: { text: 'home.active_program.active', ground: pill.bg_1, ink: '#000' } },
  pending: {
    chip: { text: 'home.active_program.pending', ground: pill.bg_3, ink: '#fff' },
    note: {
      word: 'home.active_program.pending',
      title: 'home.active_program.pending_title',
      mark: 'yes',
      color: green,
    },
  },
  ended: {
    chip: { text: 'home.active_program.ended', ground: '#000', ink: '#fff' },
    note: {
      word: 'home.active_program.ended',
      title: 'home.active_program.ended_title',
      mark: 'yes',
      color: '#4F4F4F',
    },
  },
};

/** Nothing for a status that this version does not know. */
export const noteOf = (status: ProgramStatus): Look['note'] => statuses[status]?.note;

/**
 * A card needs a chip in any case, so an unknown status looks like a new application.
 */
export const chipOf = (status: ProgramStatus): Look['chip'] => (statuses[status] ?? statuses.new_application).chip;
