import type { InitialState } from '@react-navigation/native';
import type { AppStore } from '@/store/store';
import type { Row } from './stacks/stack';

/** A start somewhere else than at the first screen. */
export interface Opening {
  state?: InitialState;
  /** Replace the root's routes of the same name. */
  standIns?: Row[];
  onOpened?: () => void;
}

/** A phone always starts at the first screen; a browser may be asked for an entry of the tour. */
export const findOpening = async (_store: AppStore): Promise<Opening | undefined> => undefined;
