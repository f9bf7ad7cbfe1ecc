import type { Lab } from './support/Lab';

export interface Reading {
  value: number;
  /** The figures behind the value. */
  detail: string;
  /** What misses the measure whatever its value is. */
  faults?: string[];
}

export interface Measure {
  /** For `npm run bench -- <name>`. */
  name: string;
  title: string;
  /** The value may not be higher. */
  limit: number;
  unit: 'times' | 'KB' | 'events' | 'views' | 'modules';
  take(lab: Lab): Promise<Reading>;
}
