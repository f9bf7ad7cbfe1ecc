import { config } from './config';

/** The editions of the gym chains, whose members book their classes in the app. */
export const hasChainBookings = config.tabs.some(({ key }) => key === 'fendrabookings');
