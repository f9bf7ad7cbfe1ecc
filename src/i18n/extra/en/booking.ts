/**
 * English texts for booking and payment, and the model whose keys the translations are typed by. A
 * key added here must be added in those languages too, or they stop compiling. one_vacancy has its
 * 1 written out, while x_uses_left takes {{count}}: 3 gives "3 Uses Left".
 */
export const booking = {
  no_free_times: 'No free times this week.',
  no_bookings: 'You have no reservations yet.',
  no_gym: 'Choose a gym to see its classes.',
  choose_gym: 'Choose a gym',
  one_vacancy: '1 vacancy',
  card_refused: 'This card cannot be used for this purchase.',
  cards_failed: 'Value cards could not load',
  place_unknown: "We can't see yet whether you have a place.",
  payment_unknown: "We can't see yet whether your payment went through.",
  payment_checking: 'Your latest payment is being checked. This can take half a minute, and you can leave this page.',
  payment_late:
    "The gym hasn't confirmed your payment yet. Please don't pay again: we'll keep checking and tell you once it's there. If it doesn't arrive, ask your gym.",
  order_changed: 'Your order has changed. Please check the price and book again.',
  x_uses_left: { one: '{{count}} Use Left', other: '{{count}} Uses Left' },
  checked_in_place: 'Checked in, queue position {{position}}',
};
