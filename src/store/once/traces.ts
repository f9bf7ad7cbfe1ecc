import { nanoid } from '@reduxjs/toolkit';
import { entryStatus } from '@/api/diary/records';
import { ResponseError } from '@/api/ResponseError';
import type { Outcome } from '@/api/request';
import { onSessionEnd } from '@/api/session';
import { numberOf } from '@/lib/numbers';
import { outcomeOf, type Sendable } from '../sending';
import type { RootState, Thunk } from '../types';
import { ANSWERED, SENT, type Sent, type Trace } from './reducer';

/** What is on its way. Another one like it, begun before the answer, is no second try. */
const underWay = new Set<string>();

onSessionEnd(() => underWay.clear());

const nameOf = ({ key, ticket }: Omit<Sent, 'trace'>) => `${key} ${ticket}`;

const earlierTry = ({ once }: RootState, key: string): Sent | undefined =>
  once.unanswered.find((sent) => sent.key === key && !underWay.has(nameOf(sent)));

/** What an earlier try has left behind, when its answer was lost. */
export const traceOf = (state: RootState, key: string): Trace | undefined => earlierTry(state, key)?.trace;

/** Tells pictures apart by their length and last bytes: all of them would be too much to keep. */
export const printOf = (image: string) => `${image.length} ${image.slice(-24)}`;

export interface Listed {
  id?: number;
}

export const idsOf = (records: readonly Listed[]): number[] => records.flatMap(({ id }) => id ?? []);

/** For a zero, an empty text and nothing at all, a service may show any of the three. */
const textOf = (value: unknown) =>
  (value && typeof value === 'object' ? JSON.stringify(value) : String(value || '')).trim();

/** A service may round what it was sent, such as 68.0388 kg. */
function isAlike(sent: unknown, shown: unknown): boolean {
  const [one, other] = [numberOf(sent), numberOf(shown)];
  return textOf(sent) === textOf(shown) || (one !== undefined && other !== undefined && Math.abs(one - other) < 0.06);
}

/** Whether a record shows all that was sent. An older one may do so too. */
export const shows = (record: object, fields: object): boolean =>
  Object.entries(fields).every(([name, value]) =>
    isAlike(value, name === 'status' ? entryStatus(record) : record[name as keyof object]),
  );

/** Whether a record of the service can only be what has left the trace. */
export const isLeftBy = ({ fields, before, oldest = 0 }: Trace, { id = 0, ...record }: Listed): boolean =>
  !!before && id > oldest && !before.includes(id) && shows(record, fields);

/** Anything else, such as a timeout or a broken server, leaves open whether the work was done. */
export const isRefusal = (failure: Error): boolean => failure instanceof ResponseError && failure.status < 500;

/** New tasks and templates are named in ways of their own. */
function idIn(reply: unknown): number | undefined {
  const { id, notation_id, template_id } = (reply as { result?: Record<string, number> } | undefined)?.result ?? {};
  return id ?? notation_id ?? template_id;
}

/** Sends it, and leaves the trace for the next try unless the service answers. */
type Send<Body> = (trace: Trace, request: Sendable<Body>) => Promise<Outcome<Body>>;

/** One try of what the key names, from its first look to the answer. `first` is what an earlier one has left behind. */
export const trying =
  <Body>(
    key: string,
    work: (first: Trace | undefined, send: Send<Body>) => Promise<Outcome<Body>>,
  ): Thunk<Outcome<Body>> =>
  async (dispatch, getState) => {
    const first = earlierTry(getState(), key);
    const sent = { key, ticket: first ? first.ticket : nanoid() };
    const send: Send<Body> = async (trace, request) => {
      dispatch(SENT({ ...sent, trace }));
      const outcome = await dispatch(outcomeOf(request));
      if (!outcome.error) dispatch(ANSWERED({ ...sent, id: trace.id ?? idIn(outcome.payload) }));
      // A refused change leaves what is stored as it was.
      else if (trace.id === undefined && isRefusal(outcome.payload)) dispatch(ANSWERED(sent));
      return outcome;
    };
    underWay.add(nameOf(sent));
    const outcome = await work(first?.trace, send);
    underWay.delete(nameOf(sent));
    return outcome;
  };
