import { onTestEnd } from './cleanup';
import { sandbox } from './sandbox';

declare global {
  var setProcessTimeZone: (zone: string | undefined) => void;
}

/** Puts the phone and the sandbox in a time zone, at a moment, until the test ends. Call it before signing in. */
export async function travelTo(zone: string, moment: string): Promise<void> {
  setProcessTimeZone(zone);
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.parse(moment));
  onTestEnd(() => {
    clock.mockRestore();
    setProcessTimeZone(process.env.TZ);
  });
  await sandbox.reset(moment);
}
