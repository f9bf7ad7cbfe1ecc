import type { Area } from '../core/area';
import { day, nextId } from '../core/db';
import { found, refuse } from '../core/refusal';
import { DEMO_ID } from '../user/members';
import { addEntry } from './bookings';
import { classFront } from './classFront';
import { classId, demoIndex, units } from './classIds';
import { customerIdOf, issueBrpCredentials, memberOfBrpToken } from './customers';
import { addOrders, COUPON, newCard } from './orders';
import { serviceIds, staffOf, toServiceBooking } from './shop';
import { shopFront } from './shopFront';

const TERMS = `<h1>Booking terms</h1>
<p>These terms hold for classes &amp; services at all our gyms. Read more on <a href="https://example.com/terms">our website</a>.</p>
<h2>Cancelling</h2>
<p>Cancel no later than two hours before the start, so that:</p>
<ul><li>someone in the queue gets your place</li><li>you avoid the fee of 50&nbsp;kr</li></ul>
<script>document.title = 'These terms ran a script'</script>
<p>Come at least five minutes early. Places that are still free are then given away.</p>`;

/** The class booking system (BRP) of the gyms that have it. */
export const bookingArea: Area = {
  hints: [
    'Brekko: new@example.com has not accepted the booking terms yet.',
    `Brekko: the discount code "${COUPON}" works; STAFF does not apply.`,
  ],

  seed(db) {
    // The Monday after next.
    const weekday = (new Date(day(db)).getUTCDay() + 6) % 7;
    db.booking = {
      busyMonday: day(db, 14 - weekday),
      tokens: [],
      accepted: [DEMO_ID],
      entries: [],
      orders: [],
      services: [],
      cards: [],
    };
    const { booked, queued } = demoIndex;
    for (const [daysAhead, index] of [
      [-6, booked],
      [-2, booked],
      [1, booked],
      [1, queued],
      [3, booked],
    ] as const) {
      addEntry(db, DEMO_ID, classId(units.granholm, day(db, daysAhead), index));
    }
    for (const [daysAhead, serviceProduct] of [
      [-9, serviceIds.massage],
      [5, serviceIds.training],
    ] as const) {
      const start = new Date(`${day(db, daysAhead)}T17:30`).toISOString();
      const time = { serviceProduct, start, resource: staffOf(serviceProduct)[0]?.id };
      db.booking.services.push({ ...toServiceBooking(db, nextId(db), time), memberId: DEMO_ID, time });
    }
    newCard(db, DEMO_ID, 701);
    newCard(db, DEMO_ID, 702, 300);
  },

  api(api) {
    api.get('v3/brekkoid/brptoken', ({ db, me }) =>
      me.user.preferences.brekko_id ? issueBrpCredentials(db, me) : refuse(404, 404, 'No Brekko ID is connected'),
    );
    api.get('v3/importlocation/:id/brptoken', ({ db, me, params }) => {
      found(
        me.user.import_locations?.find(({ id }) => id === params.number('id')),
        'connected gym',
      );
      return issueBrpCredentials(db, me);
    });
  },

  graphql: { brp: [classFront, shopFront] },

  web(app, db) {
    addOrders(app, db);
    app.get('/brp/messages/bookingTerms', (context) => context.json([{ body: TERMS }]));
    app.put('/brp/customers/:id', ({ req }) => {
      const me = memberOfBrpToken(db(), req.header('authorization')?.replace(/^Bearer /, ''));
      if (!me || Number(req.param('id')) !== customerIdOf(me)) refuse(401, 401, 'The token is not valid');
      if (req.query('acceptedBookingTerms') !== 'true') refuse(400, 1, 'Nothing to change');
      db().booking.accepted.push(me.user.id);
      return new Response(null, { status: 204 });
    });
  },
};
