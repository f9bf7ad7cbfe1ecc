import { listOf, maybe, type Shape } from '../shape';

/** One of the answers to choose from. */
export interface SurveyOption {
  string: string;
  value?: number | string | null;
  /** Stands for the answer when there is no `value`. */
  max_value?: number | string;
}

/** One of the four statements that a "lifo" question ranks. */
export interface RankedStatement {
  id: number | string;
  no?: number;
  text: string;
}

/** The rank from 4, most like the member, to 1 by the statement's id. Null while it has none. */
export type Ranks = Record<string, number | null>;

export type SurveyValue = number | string | (number | string)[] | null;

export interface SurveyItem {
  id: number | string;
  /** "title", "choice", "text", "multiple_choice", "range", "value" or "lifo". */
  type: string;
  name: string;
  /** Its place among the questions, which titles are not. Counted from 1. */
  number?: number;
  info?: { title?: string; text?: string; image?: string } | null;
  value?: SurveyValue;
  range?: SurveyOption[];
  min_string?: string;
  max_string?: string;
  unit?: string;
  options?: RankedStatement[];
  answers?: Ranks;
}

/** Any questionnaire. What else the service sent with it goes back with the answers. */
export interface SurveyRecord {
  id?: number | string;
  /** "lifo" for a LIFO survey. */
  key?: string;
  title?: string;
  /** "test" for one that measures something. */
  type?: string;
  coach_instruction?: string | null;
  comment?: string | null;
  outro?: string | null;
  values: SurveyItem[];
}

const textOrNone = maybe('text');

/** Of any questionnaire, wherever it came from: a test in the diary was read as an entry only. */
export const surveyShape: Shape<SurveyRecord> = {
  title: textOrNone,
  type: textOrNone,
  coach_instruction: textOrNone,
  comment: textOrNone,
  outro: textOrNone,
  values: listOf({
    id: 'id',
    type: 'text',
    name: maybe('text', ''),
    info: maybe({ title: textOrNone, text: maybe('text', ''), image: textOrNone }),
    range: maybe(listOf({ string: 'id' })),
    min_string: textOrNone,
    max_string: textOrNone,
    unit: textOrNone,
  }),
};
