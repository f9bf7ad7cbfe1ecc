import { type ReactNode, useEffect, useState } from 'react';
import { hasChainBookings } from '@/config/hasChainBookings';
import { reportError } from '@/platform/reports';

/** Holds the gym chains' apps back until the member's bookings have been read from the device, or have failed to be. */
export function Rehydrate({ children }: { children: ReactNode }) {
  const [open, setOpen] = useState(!hasChainBookings);

  useEffect(() => {
    if (!open) void restoreBookings().then(() => setOpen(true));
  }, [open]);

  return open ? children : null;
}

const restoreBookings = () =>
  import('@/api/graphql/chainClient')
    .then(({ client }) => client.hydrated())
    .catch((error) => reportError('Could not restore the booking cache', error));
