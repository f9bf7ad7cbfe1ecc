/*
 * Tells whether a member has a product, shapes the product for whoever asks, and stores what a
 * purchase gives. purchase files the product by its type as a template, a text or a program, and
 * present reads the result back through findOwn. The two must agree: whatever purchase stores has
 * to carry the product's id where findOwn looks for it, or the product would still be offered for
 * sale.
 */
import type { ProductRecord } from '@/api/shop/records';
import type { ProgramStatus } from '@/api/workouts/hubRecords';
import { withPlan } from '../coaching/boughtPlan';
import type { OpenCall } from '../core/area';
import { type Db, nextId } from '../core/db';
import type { Member } from '../user/members';
import { demoTemplates } from '../workouts/demoTemplates';
import { addTemplate } from '../workouts/templates';
import type { HeldProduct, Topic } from './catalogue';
import { joinCourseGroup } from './courseGroup';
import { findFavourite } from './favourites';

/** Where the member has the product: among their workouts, texts or programs, and under which template. */
function findOwn(db: Db, userId: number, productId: number): { template_id?: number } | undefined {
  const template = db.templates.find((held) => held.userId === userId && held.orderId === productId);
  if (template) return { template_id: template.data.template_id };
  const text = db.knowledge.find((held) => held.userId === userId && held.orderId === productId);
  if (text) return { template_id: text.data.id };
  // A program has no template id, so the answer is an empty object. It is truthy, which is enough
  // for callers to see that the member has the product, while undefined means that they don't.
  return db.programs.some((held) => held.userId === userId && held.productId === productId) ? {} : undefined;
}

/**
 * Without a member the address has no token, and the payment page finds the buyer by that token.
 */
function paymentUrl(productId: number, me: Member | undefined): string {
  const query = me ? `?token=${me.user.preferences.webview_token}` : '';
  return `/web/payment/${productId}${query}`;
}

/** A product as it is to the member who asks. */
export function present({ db, me }: Pick<OpenCall, 'db' | 'me'>, held: HeldProduct): ProductRecord {
  // shopId and topic are taken out so that the spread below doesn't send them. The reader gets the
  // whole shop record instead.
  const { shopId, topic, ...product } = held;
  const shop = db.shops.find(({ id }) => id === shopId);
  const own = me && findOwn(db, me.user.id, held.id);
  // Only a direct sale to someone who doesn't have the product gets a payment address. A visitor
  // who isn't signed in counts as not having it.
  const isSold = !own && held.billing_info?.type === 'direct';
  return {
    ...product,
    ...own,
    shop,
    billing_info: held.billing_info && {
      ...held.billing_info,
      ...(isSold && { payment_url: paymentUrl(held.id, me) }),
    },
    purchased: Boolean(own),
    transaction: own && { id: held.id },
    is_favorite: Boolean(findFavourite(db, me?.user.id, { type: 'product', refId: held.id })),
  };
}

/**
 * The demo template from which a bought workout gets its contents. A "Strength" workout, for
 * example, starts as a copy of fullBody.
 */
const workouts: Record<Topic, keyof typeof demoTemplates> = {
  Strength: 'fullBody',
  'Cardio & intervals': 'intervals',
  'Yoga & mobility': 'friends',
  'Core & balance': 'friends',
  'Food & recovery': 'quickStart',
};

/** Puts the product among what the member has. A second purchase changes nothing. */
export function purchase(
  db: Db,
  { user }: Member,
  product: HeldProduct,
  startDate: string,
  status: ProgramStatus = 'active',
): void {
  // This comes before any id is drawn or any group joined, so that a repeated purchase leaves no
  // trace.
  if (findOwn(db, user.id, product.id)) return;
  const { id, name, product_type, header_image = '', coach, description = '' } = product;
  const coachinfo = {
    name: coach?.user.name ?? '',
    image: coach?.user.image ?? undefined,
    product: name,
    product_id: id,
    type: product_type,
  };
  // The demo template is spread first, so that the product's own title, picture and duration
  // replace the template's.
  if (product_type === 'workout' || product_type === 'grouptraining') {
    const template = {
      ...demoTemplates[workouts[product.topic]],
      title: name,
      template_name: name,
      header_url: header_image,
      duration: product.workout?.seconds,
      coachinfo,
    };
    addTemplate(db, user.id, template, nextId(db), id);
  } else if (product_type === 'text') {
    const data = { id: nextId(db), title: name, header_url: header_image, description, coachinfo };
    // orderId is the product's id, by which findOwn recognises the text. data.id is the text's own
    // number, which present sends as template_id.
    db.knowledge.push({ userId: user.id, orderId: id, data });
  } else {
    // A product with a start date of its own keeps it, whatever date the caller passes.
    const start_date = product.start_date ?? startDate;
    const program = {
      id: nextId(db),
      ...{ header_image, product: name, status, start_date, new_chat_messages: 0, coach_chat: true, coach },
      type: { course: 'groupcoach', ptonline: 'personal' }[product_type as string] ?? product_type,
      period_type: 'start_end',
      social_group: joinCourseGroup(db, user.id, product),
    };
    // An applicant's coach has yet to write the plan.
    const hasPlan = status !== 'new_application';
    // An application is stored like any other program, so findOwn already counts the product as
    // the member's.
    db.programs.push({
      userId: user.id,
      productId: id,
      data: hasPlan ? withPlan(db, user.id, program, product) : program,
    });
  }
}
