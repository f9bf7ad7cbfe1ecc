/*
 * Holds the records of the questionnaire and the shape that its options are read with. The options
 * carry ids and texts, and a `FiltrationSetup` sends back the ids alone.
 */
import { listOf, mapOf, maybe, type Shape } from '../shape';

export interface FiltrationOption {
  id: number | string;
  text: string;
}

export interface EffortOption extends FiltrationOption {
  value: number | string;
}

export interface EquipmentOption {
  id: number | string;
  name: string;
}

export type EffortKey = 'levels' | 'frequencies' | 'durations';

/** The answers that the questionnaire offers. */
export interface FiltrationsRecord {
  objectives?: FiltrationOption[];
  effort?: Partial<Record<EffortKey, EffortOption[]>>;
  locations?: FiltrationOption[];
  interests?: FiltrationOption[];
  prerequisites?: EquipmentOption[];
}

/**
 * Effort options are read with this shape too, so it makes no demand on their `value`.
 */
const optionList = listOf({ id: 'id', text: 'text' });
const options = maybe(optionList);

export const filtrationsShape: Shape<FiltrationsRecord> = {
  objectives: options,
  effort: maybe(mapOf(optionList)),
  locations: options,
  interests: options,
  prerequisites: maybe(listOf({ id: 'id', name: 'text' })),
};

type OptionId = FiltrationOption['id'];

/** The ids of what the member chose. */
export interface FiltrationSetup {
  objectives: OptionId[];
  /**
   * One id from each effort list: `level` from `levels`, `frequency` from `frequencies`,
   * `duration` from `durations`.
   */
  level?: OptionId;
  frequency?: OptionId;
  duration?: OptionId;
  interests: OptionId[];
  locations?: OptionId[];
}
