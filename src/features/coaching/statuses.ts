import type { ProgramStatus } from '@/api/hub/records';
import { brand } from '@/config/style';
import type { TextKey } from '@/i18n/types';

interface Look {
  /** On the program's card. */
  chip: { text: TextKey; ground: string; ink: string };
}

const { pill } = brand.colors;

const statuses: Record<ProgramStatus, Look> = {
  new_application: { chip: { text: 'home.active_program.new_application', ground: pill.bg_2, ink: '#fff' } },
  denied: { chip: { text: 'home.active_program.denied', ground: '#000', ink: '#fff' } },
  accepted: { chip: { text: 'home.active_program.accepted', ground: pill.bg_1, ink: '#000' } },
  active: { chip: { text: 'home.active_program.active', ground: pill.bg_1, ink: '#000' } },
  pending: { chip: { text: 'home.active_program.pending', ground: pill.bg_3, ink: '#fff' } },
  ended: { chip: { text: 'home.active_program.ended', ground: '#000', ink: '#fff' } },
};

export const statusLook = (status: ProgramStatus): Look => statuses[status] ?? statuses.new_application;
