import { client } from '@/api/graphql/chainClient';

/** Asks the chain again for all that is on show: the own bookings, the gyms, and the classes of the open screens. */
export const readAgain = async (): Promise<void> => {
  // Each for itself: whoever waits for the bookings must not go on because something else has failed.
  await Promise.allSettled(client.refetchQueries({ include: 'active' }).results);
};
