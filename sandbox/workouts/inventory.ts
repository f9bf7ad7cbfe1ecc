/*
 * Answers what a member has, as one whole inventory or list by list, and lets the member give up a
 * product. The lists start from inventoryOf, which picks the member's records out of the shared db
 * and turns them into items; pageOf then cuts them into pages. The lists are built anew for each
 * request, so they show the db as it is at that moment. The coachproduct routes work on the db's
 * records directly instead.
 */
import type { ActiveProgramRecord } from '@/api/coaching/records';
import type { HubInventory, HubItem, HubProgramItem } from '@/api/workouts/hubRecords';
import { asOfToday } from '../coaching/boughtPlan';
import type { Api, Call } from '../core/area';
import type { Db } from '../core/db';
import { entriesOf, notFound } from '../diary/entries';
import { isProgramOf } from '../letters/host';
import type { HeldTemplate } from './templates';

declare module '../core/db' {
  interface Db {
    programs: { userId: number; productId?: number; data: ActiveProgramRecord }[];
    files: { userId: number; item: HubItem }[];
  }
}

const PAGE_SIZE = 10;

/**
 * The first picture is preferred, then the header picture, and an empty string stands in when
 * there is neither.
 */
const templateItem = ({ data, orderId }: HeldTemplate): HubItem => ({
  template_id: data.template_id,
  name: data.template_name,
  image: data.images?.[0]?.medium_url ?? data.header_url ?? '',
  seconds: data.duration ?? 0,
  type: data.type,
  order_id: orderId,
});

/** What the coach has written, and the member has not read. */
const newChatMessages = (db: Db, userId: number, { coach }: ActiveProgramRecord) =>
  db.messages.filter(({ from, to, unread }) => unread && from === coach?.user.id && to === userId).length;

const programItem = (
  { id, product, type, header_image, status, start_date, coach }: ActiveProgramRecord,
  new_chat_messages: number,
): HubProgramItem => ({
  ...{ id, type, header_image, status, start_date, new_chat_messages },
  name: product,
  coach: coach && { user: { name: `${coach.user.firstname} ${coach.user.lastname}`, image: coach.user.image } },
});

/** What the member has, newest first. */
function inventoryOf(call: Call) {
  const { db, me } = call;
  const { id } = me.user;
  // The filter makes a new array, so reverse leaves the db's own order alone. For templates,
  // newest first holds because addTemplate pushes at the end.
  const own = <Held extends { userId: number }>(all: Held[]) => all.filter(({ userId }) => userId === id).reverse();
  const templates = own(db.templates).map(templateItem);
  return {
    products: own(db.programs)
      .filter(({ data }) => isProgramOf(call, data.id))
      .map(({ data }) => programItem(asOfToday(db, data), newChatMessages(db, id, data))),
    workouts: templates.filter(({ order_id }) => order_id),
    templates: templates.filter(({ order_id }) => !order_id),
    files: own(db.files).map(({ item }) => item),
    knowledge: own(db.knowledge).map(({ data }) => ({
      template_id: data.id,
      name: data.title,
      image: data.header_url,
      seconds: 0,
      type: 'image',
    })),
  };
}

function pageOf<Item>(all: Item[], offset = 0) {
  // With 25 items, offset 10 gives items 10 to 19 and next_offset 20; offset 20 gives the last
  // five and null. Exactly 10 items need no second page, since end must be less than the length.
  const end = offset + PAGE_SIZE;
  return { items: all.slice(offset, end), next_offset: end < all.length ? end : null };
}

function wholeInventory(call: Call): HubInventory {
  const { products, workouts, templates, files, knowledge } = inventoryOf(call);
  return {
    products: { ...pageOf(products), product_count: products.length },
    workouts: { ...pageOf(workouts), workout_count: workouts.length },
    templates: { ...pageOf(templates), templates_count: templates.length },
    files: { ...pageOf(files), file_count: files.length },
    knowledge: pageOf(knowledge),
    knowledge_count: knowledge.length,
  };
}

/** Gives up a program or a purchase, with all that came with it and is still to do. */
function removeProduct({ db, me, params }: Call): void {
  const id = params.number('id');
  const program = db.programs.find(({ userId, data }) => userId === me.user.id && data.id === id);
  // The id may belong to a program, to bought templates or to both. Only when neither matches does
  // the call end in notFound, before anything has been removed.
  const bought = db.templates.filter(({ userId, orderId }) => userId === me.user.id && orderId === id);
  if (!program && bought.length === 0) notFound();
  // Only planned entries go with the product; those with another status stay in the diary.
  const plans = entriesOf(db, me.user.id).filter(
    ({ data }) => data.status === 'planned' && data.coachinfo?.unique_id === id,
  );
  // When only a purchase matched, program is undefined and this filter keeps every record.
  db.programs = db.programs.filter((held) => held !== program);
  db.templates = db.templates.filter((held) => !bought.includes(held));
  db.files = db.files.filter(({ userId, item }) => userId !== me.user.id || item.order_id !== id);
  db.diary = db.diary.filter((entry) => !plans.includes(entry));
}

const pages = [
  ['v7', 'product', 'products'],
  ['v3', 'workout', 'workouts'],
  ['v3', 'template', 'templates'],
  ['v3', 'file', 'files'],
  ['v3', 'knowledge', 'knowledge'],
] as const;

export function inventoryRoutes(api: Api): void {
  api.get('v7/inventory', wholeInventory);
  for (const [version, kind, list] of pages) {
    api.get(`${version}/inventory/${kind}`, (call) => {
      const all = inventoryOf(call)[list];
      const { items, next_offset } = pageOf<unknown>(all, call.query.number('offset'));
      // The count covers the whole list, not the page, and is named after the singular kind:
      // v3/inventory/file answers files, next_offset and file_count.
      return { [list]: items, next_offset, [`${kind}_count`]: all.length };
    });
  }

  api.get('v5/user/me/coachproduct/:id', ({ db, me, params }) => {
    const id = params.number('id');
    const program = db.programs.find(({ userId, data }) => userId === me.user.id && data.id === id) ?? notFound();
    // Unlike removeProduct, this takes entries of every status, since the answer reports the
    // status of each workout and task.
    const plan = entriesOf(db, me.user.id).filter(({ data }) => data.coachinfo?.unique_id === id);
    const statuses = (kind: string) =>
      plan.filter(({ type }) => type === kind).map(({ data: { status } }) => ({ status }));
    return {
      ...asOfToday(db, program.data),
      new_chat_messages: newChatMessages(db, me.user.id, program.data),
      workouts: statuses('workout'),
      task_notations: statuses('task'),
    };
  });
  api.delete('v5/user/me/coachproduct/:id', removeProduct);
}
