import { type ReactNode, useDeferredValue } from 'react';
import { View } from 'react-native';

interface Props {
  /** What its contents will take, so that nothing moves when they come. */
  height: number;
  /** False for contents that are in sight as the screen opens. */
  waits?: boolean;
  children: ReactNode;
}

/** Draws its contents right after the first frame, in room that is kept for them: for what a screen opens without showing. */
export function Later({ height, waits = true, children }: Props) {
  const drawn = useDeferredValue(true, !waits);
  return drawn ? children : <View style={{ height }} />;
}
