import { type ReactNode, useEffect, useState } from 'react';
import { FENDRA } from '@/config/brands';
import { isWL } from '@/config/isWL';
import { reportError } from '@/platform/reports';

/** Holds Fendra's app back until the chain's bookings have been read from the device, or have failed to be. */
export function Rehydrate({ children }: { children: ReactNode }) {
  const [open, setOpen] = useState(!isWL(FENDRA));

  useEffect(() => {
    if (!open) void restoreBookings().then(() => setOpen(true));
  }, [open]);

  return open ? children : null;
}

const restoreBookings = () =>
  import('@/api/graphql/chainClient')
    .then(({ client }) => client.hydrated())
    .catch((error) => reportError('Could not restore the booking cache', error));
