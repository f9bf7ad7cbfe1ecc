/*
 * Takes an order from its creation to its payment, over HTTP and on a payment page. An order
 * starts empty; later requests put a time or a value card on it, reserve cards against it and add
 * a coupon, and each reply works out the price afresh from what it then holds. Nothing is booked
 * or drawn from a card until settle runs, either from the payment page or, for a late payment,
 * from a later request for the order. All of it lives in the booking part of the database, which
 * is fetched anew through getDb.
 */
import type { Context, Hono } from 'hono';
import { html } from 'hono/html';
import type { BrpOrder, CustomerValuecard } from '@/api/booking/purchaseRecords';
import { type Db, day, nextId } from '../core/db';
import { found, refuse } from '../core/refusal';
import type { Member } from '../user/members';
import { backToApp, page } from '../web/page';
import { customerIdOf, memberOfBrpToken } from './customers';
import { isFree, kronor, type Order, services, toServiceBooking, valuecardProducts } from './shop';

/**
 * The spaces, percent sign and ampersand mean that a client must encode the name to put it in the
 * path that removes a coupon.
 */
export const COUPON = '10% & more';

/**
 * Whether an amount is given decides the kind of card: without one it holds five units, with one
 * it holds that many whole kronor and no units. A product that is not on the list is refused.
 */
export function newCard(db: Db, memberId: number, productId: number, amountLeft?: number) {
  const product = found(
    valuecardProducts.find(({ id }) => id === productId),
    'value card',
  );
  const id = nextId(db);
  const card: CustomerValuecard = {
    id,
    number: `VC-${id}`,
    validForProducts: product.validForProducts,
    valueCardProduct: { id: product.id, name: product.name },
    type: amountLeft === undefined ? 'UNIT' : 'AMOUNT',
    allowNegativeUnits: false,
    unitsLeft: amountLeft === undefined ? 5 : 0,
    amountLeft: amountLeft ?? 0,
    validUntil: day(db, 365),
    isValid: true,
  };
  db.booking.cards.push({ ...card, memberId });
}

/**
 * Prices are in hundredths of a krona. Training at 69,500 with the coupon has a discount of 6,950
 * and leaves 62,550; with a unit card reserved too, nothing is left. If an order has both a time
 * and a value card, the time sets the price.
 */
function pricesOf(db: Db, { time, valuecardProduct, coupon, reservations, paid }: Order) {
  const product = [...services, ...valuecardProducts].find(
    ({ id }) => id === (time?.serviceProduct ?? valuecardProduct),
  );
  const full = product?.price.amount ?? 0;
  const discount = coupon ? full / 10 : 0;
  const cards = db.booking.cards.filter(({ id }) => reservations.some(({ cardId }) => cardId === id));
  // A unit card covers the full price whatever it is. An amount card counts whole kronor, hence
  // the factor: 1500 becomes 150,000.
  const paidByCards = cards.reduce((sum, card) => sum + (card.type === 'UNIT' ? full : card.amountLeft * 100), 0);
  // Cards may cover more than the price, so the rest is kept from falling below zero.
  return { discount, left: paid ? 0 : Math.max(0, full - discount - paidByCards) };
}

function toOrder(db: Db, order: Order): BrpOrder {
  const { discount, left } = pricesOf(db, order);
  // Borrows the currency from kronor but puts the amount over it, since kronor would multiply by
  // 100 once more.
  const money = (amount: number) => ({ ...kronor(0), amount });
  return {
    id: order.id,
    price: money(left),
    leftToPay: money(left),
    ...(order.coupon && { couponDiscount: money(discount) }),
  };
}

/** What was ordered becomes the member's, and the cards are used. */
function settle(db: Db, order: Order): void {
  const { services: bookings, cards } = db.booking;
  // Once paid, the order is closed to the payment page, and takenAt stops counting its time there
  // and counts the booking pushed below instead.
  order.paid = true;
  const { id, memberId, time, valuecardProduct, reservations } = order;
  // The booking takes over the order's id. Deleting a paid order relies on that to find its
  // booking.
  if (time) bookings.push({ ...toServiceBooking(db, id, time), memberId, time });
  // Card 702 is the one that holds an amount; the others get units.
  if (valuecardProduct) newCard(db, memberId, valuecardProduct, valuecardProduct === 702 ? 1500 : undefined);
  for (const card of cards.filter((one) => reservations.some(({ cardId }) => cardId === one.id))) {
    if (card.type === 'UNIT') card.unitsLeft -= 1;
    else card.amountLeft = 0;
  }
}

const refusal = (status: number, errorCode: string) => Response.json({ errorCode }, { status });

/**
 * Paid orders do not count, so one that has been paid can't be settled again from the page. An id
 * that is not a number matches nothing.
 */
const openOrder = (db: Db, id: string) => db.booking.orders.find((one) => one.id === Number(id) && !one.paid);

/** The page that takes the payments: it can be paid, fail, or be left. */
function addPaymentPage(app: Hono, getDb: () => Db): void {
  app.get('/web/brp-payment/:id', ({ req }) => {
    const db = getDb();
    const order = openOrder(db, req.param('id'));
    const text = order ? `${pricesOf(db, order).left / 100} kr` : 'This order has been paid or deleted.';
    const buttons = html`
      <p><button>Pay</button></p>
      <p><button name="late" value="yes">Let it be booked late</button></p>
      <p><button name="fail" value="yes">Let it fail</button></p>
    `;
    const form = html`<p>${text}</p><form method="post">${order ? buttons : ''}</form>`;
    return new Response(String(page('Payment', form)), { headers: { 'Content-Type': 'text/html' } });
  });
  app.post('/web/brp-payment/:id', async ({ req }) => {
    const db = getDb();
    const id = req.param('id');
    const order = openOrder(db, id);
    // The body of the form as plain text: empty for Pay, "late=yes" or "fail=yes" for the other
    // buttons.
    const choice = await req.text();
    // An order that was paid or deleted in the meantime ends like a declined payment.
    const fails = !order || choice.includes('fail');
    const ending = backToApp(`${req.query('returnUrl')}?orderid=${id}${fails ? '&error=declined' : ''}`);
    // The app is sent back without an error although the order is still unpaid. Its next two
    // requests for the order count 2 down to 0 and show it unpaid; the third settles it.
    if (order && choice.includes('late')) order.looksLeft = 2;
    else if (order && !fails) settle(db, order);
    return new Response(String(page('Payment', ending)), { headers: { 'Content-Type': 'text/html' } });
  });
}

/** The booking system's interface for orders and payment. */
export function addOrders(app: Hono, getDb: () => Db): void {
  // A missing, unknown or expired token ends the request here with a 401, so handlers can take the
  // member as given.
  const admit = ({ req }: Context): Member =>
    memberOfBrpToken(getDb(), req.header('authorization')?.replace(/^Bearer /, '')) ??
    refuse(401, 401, 'The token is not valid');
  // Someone else's order is treated just like one that does not exist.
  const orderIn = (context: Context): Order => {
    const me = admit(context);
    const id = Number(context.req.param('id'));
    return found(
      getDb().booking.orders.find((order) => order.id === id && order.memberId === me.user.id),
      'order',
    );
  };
  const reply = (order: Order) => Response.json(toOrder(getDb(), order));

  app.post('/brp/orders', async (context) => {
    const me = admit(context);
    const { businessUnit, customer } = await context.req.json();
    if (!Number.isInteger(businessUnit) || customer !== customerIdOf(me)) refuse(400, 1, 'Not an order');
    const order: Order = { id: nextId(getDb()), memberId: me.user.id, reservations: [] };
    getDb().booking.orders.push(order);
    return reply(order);
  });
  app.get('/brp/orders/:id', (context) => {
    const order = orderIn(context);
    // This check comes before the countdown. The other way round, the order would be settled one
    // request too early.
    if (order.looksLeft === 0 && !order.paid) settle(getDb(), order);
    if (order.looksLeft) order.looksLeft -= 1;
    return reply(order);
  });
  app.delete('/brp/orders/:id', (context) => {
    const order = orderIn(context);
    const { booking } = getDb();
    // Dropping an unpaid order also frees the time it held, as takenAt reads the orders
    // themselves.
    booking.orders = booking.orders.filter((one) => one !== order);
    // With a paid one goes what it was for.
    booking.services = booking.services.filter(({ id }) => id !== order.id);
    return new Response(null, { status: 204 });
  });

  app.post('/brp/orders/:id/items/services', async (context) => {
    const order = orderIn(context);
    const time = await context.req.json();
    // Nothing is awaited between this check and the assignment, so two requests can't both find
    // the same time free and take it.
    if (!isFree(getDb(), time)) return refusal(409, 'TIME_NOT_AVAILABLE');
    order.time = time;
    return reply(order);
  });
  app.post('/brp/orders/:id/items/valuecards', async (context) => {
    const order = orderIn(context);
    order.valuecardProduct = (await context.req.json()).valueCardProduct;
    return reply(order);
  });

  app.post('/brp/orders/:id/valuecardreservations', async (context) => {
    const order = orderIn(context);
    const { valueCardNumber } = await context.req.json();
    const card = getDb().booking.cards.find((one) => one.number === valueCardNumber && one.memberId === order.memberId);
    // A card has either units or an amount, and is empty when neither is left. Reserving takes
    // nothing off it; that waits for settle.
    if (!card || (card.unitsLeft <= 0 && card.amountLeft <= 0)) return refusal(409, 'VALUE_CARD_EMPTY');
    if (order.reservations.some(({ cardId }) => cardId === card.id)) return refusal(409, 'VALUE_CARD_RESERVED');
    const reservation = { id: nextId(getDb()), cardId: card.id };
    order.reservations.push(reservation);
    return Response.json({ id: reservation.id, valueCard: { id: card.id } });
  });
  app.delete('/brp/orders/:id/valuecardreservations/:reservation', (context) => {
    const order = orderIn(context);
    const id = Number(context.req.param('reservation'));
    // An unknown reservation changes nothing and still gets the 204.
    order.reservations = order.reservations.filter((one) => one.id !== id);
    return new Response(null, { status: 204 });
  });

  app.post('/brp/orders/:id/coupons', async (context) => {
    const order = orderIn(context);
    const { couponName } = await context.req.json();
    // One name stands for a coupon that exists but does not fit, so that clients can meet both
    // error codes.
    if (couponName === 'STAFF') return refusal(400, 'COUPON_NOT_APPLICABLE');
    if (couponName !== COUPON) return refusal(400, 'COUPON_NOT_FOUND');
    order.coupon = couponName;
    return reply(order);
  });
  app.delete('/brp/orders/:id/coupons/:name', (context) => {
    const order = orderIn(context);
    if (context.req.param('name') !== order.coupon) return refusal(404, 'COUPON_NOT_FOUND');
    order.coupon = undefined;
    return new Response(null, { status: 204 });
  });

  app.post('/brp/services/generatelink/payment', async (context) => {
    admit(context);
    const { order, returnUrl } = await context.req.json();
    // The return address may have a query of its own. Encoded, its "?" and "&" stay inside this
    // one parameter.
    const url = `${new URL(context.req.url).origin}/web/brp-payment/${order}?returnUrl=${encodeURIComponent(returnUrl)}`;
    return Response.json({ url });
  });

  app.delete('/brp/customers/:customer/bookings/services/:id', (context) => {
    const me = admit(context);
    const { booking } = getDb();
    const one = booking.services.find(
      ({ id, memberId }) => id === Number(context.req.param('id')) && memberId === me.user.id,
    );
    // A request without tryToRefund=true gets the same answer as one for an unknown booking.
    if (!one || context.req.query('tryToRefund') !== 'true') return refusal(404, 'NO_SUCH_BOOKING');
    // The limit is midnight UTC at the start of tomorrow, since a bare date is parsed as UTC. On
    // 10 May a booking for 11 May at 08:00 UTC can still be cancelled, one for 10 May at 20:00 UTC
    // can't.
    if (Date.parse(one.duration.start) < Date.parse(day(getDb(), 1))) return refusal(409, 'TOO_LATE_TO_CANCEL_RULE');
    booking.services = booking.services.filter((other) => other !== one);
    return new Response(null, { status: 204 });
  });

  addPaymentPage(app, getDb);
}
