/** One of the member's bookings in a strip. Beside it, the next one shows. */
export const bookingCard = { width: 264, height: 132 };
