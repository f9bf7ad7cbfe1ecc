/*
 * Describes four saves around bookings, and the booking requests whose failure must be told in an
 * alert. The two cancellations repeat their opening step in `again`, while queueing and paying
 * simply send the same press twice.
 */
import type { AreaSoak } from '../area';

/**
 * The price is matched with a no-break space after SEK, so an ordinary space there would not
 * match. The orders pattern has no end anchor and therefore also covers `POST
 * brp/orders/:n/valuecardreservations`, the value card's own request.
 */
export const booking: AreaSoak = {
  saves: [
    {
      name: 'a place in the queue of a class',
      entry: 'booking-class-queue',
      send: ['Line up'],
      request: 'GraphQL BookActivity',
      done: { shows: 'Leave the queue' },
    },
    {
      name: 'a cancelled place in a class',
      entry: 'booking-class-queued',
      steps: ['Leave the queue'],
      send: ['Yes'],
      again: ['Leave the queue', 'Yes'],
      request: 'GraphQL CancelActivity',
      done: { shows: 'Line up' },
    },
    {
      name: 'a value card that pays',
      entry: 'booking-checkout',
      send: [/^Five personal trainings/],
      request: 'POST brp/orders/:n/valuecardreservations',
      done: { shows: 'SEK\u00a00.00' },
    },
    {
      name: 'a booked hour that is cancelled',
      entry: 'booking-service-booked',
      steps: ['Cancel'],
      send: ['Yes'],
      again: ['Cancel', 'Yes'],
      request: 'DELETE brp/customers/:n/bookings/services/:n',
      isCommand: true,
      done: { leaves: 'brp_service_booking' },
    },
  ],
  // Without its order a checkout has nothing to show.
  loud: [/^GET brp\/messages\/bookingTerms$/, /^POST brp\/orders/],
};
