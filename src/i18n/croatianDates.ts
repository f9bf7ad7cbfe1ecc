import hr from 'dayjs/locale/hr';
import { croatianForm } from './plurals';

/** For one alone, for one after "before" or "in", for few, and for more. */
const units: Record<string, readonly [string, string, string, string]> = {
  m: ['minuta', 'minutu', 'minute', 'minuta'],
  h: ['sat', 'sat', 'sata', 'sati'],
  d: ['dan', 'dan', 'dana', 'dana'],
  M: ['mjesec', 'mjesec', 'mjeseca', 'mjeseci'],
  y: ['godina', 'godinu', 'godine', 'godina'],
};

/** dayjs asks with "m" for a minute, and with "mm" for more. Its own Croatian has one form for all numbers. */
function length(count: number, isAlone: boolean, key: string): string {
  const [alone, one, few, other] = units[key.charAt(0)] ?? ['', '', '', ''];
  const singular = isAlone ? alone : one;
  return key.length === 1 ? singular : `${count} ${{ one: singular, few, other }[croatianForm(count)]}`;
}

const lengths = Object.keys(units).flatMap((unit) => [unit, unit + unit]);

Object.assign(hr.relativeTime, { s: 'nekoliko sekundi' }, Object.fromEntries(lengths.map((key) => [key, length])));

// Weeks are numbered by the same rule as elsewhere in Europe.
Object.assign(hr, { yearStart: 4 });
