import type { ReactNode } from 'react';
import { View } from 'react-native';
import { usePainted } from './usePainted';

interface Props {
  /** What its contents will take, so that nothing moves when they come. */
  height: number;
  /** False for contents that are in sight as the screen opens. */
  waits?: boolean;
  children: ReactNode;
}

/** Draws its contents right after the first frame, in room that is kept for them: for what a screen opens without showing. */
export const Later = ({ height, waits = true, children }: Props) =>
  usePainted(!waits) ? children : <View style={{ height }} />;
