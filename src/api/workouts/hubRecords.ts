import type { Day } from '@/lib/days';
import { maybe, type Shape } from '../shape';

/** A workout, template, file or knowledge text of the member's inventory. */
export interface HubItem {
  template_id: number;
  name: string;
  image: string;
  seconds: number;
  /** The workout's type; for knowledge "image" or "task". */
  type?: string;
  /** Only on what came with a purchase. */
  order_id?: number;
}

export const hubItemShape: Shape<HubItem> = { template_id: 'id', name: maybe('text', '') };

export type ProgramStatus = 'new_application' | 'accepted' | 'denied' | 'pending' | 'active' | 'ended';

export interface HubProgramItem {
  id: number;
  name: string;
  type?: string;
  header_image: string;
  status: ProgramStatus;
  start_date?: Day;
  coach?: { user: { name: string; image: string | null } };
  new_chat_messages: number;
}

export const hubProgramShape: Shape<HubProgramItem> = { id: 'id', coach: maybe({ user: 'record' }) };

export interface Paged {
  next_offset: number | null;
}

type Section<Item> = Paged & { items: Item[] };

export interface HubInventory {
  products: Section<HubProgramItem> & { product_count: number };
  workouts: Section<HubItem> & { workout_count: number };
  templates: Section<HubItem> & { templates_count: number };
  files: Section<HubItem> & { file_count: number };
  knowledge: Section<HubItem>;
  knowledge_count: number;
}
