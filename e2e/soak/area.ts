import type { RouteName } from '@/navigation/types';

type Name = string | RegExp;

/** A control to press or to hold, or a field and what to type into it. */
export type Step = Name | { hold: Name } | [Name, string];

export interface Save {
  name: string;
  /** The tour's entry to start at. */
  entry: string;
  steps?: Step[];
  /** The steps that send it. Every request that follows them is spoiled in turn. */
  send: Step[];
  /** The steps that send it again after a failure, if they are others. */
  again?: Step[];
  /** The request that saves. */
  request: string;
  /** It is sent with `command`, for which an empty reply is a success. */
  isCommand?: boolean;
  /** The screen closes without waiting for the answer. An alert must still tell of a failure. */
  closesFirst?: boolean;
  /** What tells of a failure, where no alert does. */
  notice?: string;
  /** What a second try says when the first has worked, and only its answer was lost. By default it works as well. */
  already?: string;
  /** What must still be on the screen after a failure. */
  keeps?: string[];
  /** How a member can tell that it has worked. */
  done: { shows: string } | { hides: string } | { leaves: RouteName };
}

/** What the soak knows of an area. */
export interface AreaSoak {
  saves?: Save[];
  /** The requests of a screen whose failure is told in an alert. Any other must fail without one. */
  loud?: RegExp[];
  /** The requests that may leave a spinner, for as long as there is a way back. */
  spinning?: RegExp[];
}

/** For the fields that take any text. */
export const TEXT = 'Zoë & 50% <b>';
