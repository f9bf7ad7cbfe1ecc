import { StyleSheet } from 'react-native';
import { formatSeconds } from '@/lib/seconds';
import { ScalingText } from '@/ui/text/ScalingText';
import type { Timer } from './timer';
import { useTime, useTimer } from './useTimer';

interface Props {
  /** Seconds. */
  until: number | undefined;
  running: boolean;
  onFinish: (timer: Timer) => void;
}

/** The clock of a timed lap in the list. The member trains on with the phone put away, so it counts that time too. */
export function CountDown({ until, running, onFinish }: Props) {
  const timer = useTimer({ initialTime: until, running, cuesFrom: 3, countsInBackground: true, onTimeOver: onFinish });
  return (
    <ScalingText role="timer" variant="largeHeader" size={48} align="center" style={styles.digits}>
      {formatSeconds(useTime(timer) % 3600)}
    </ScalingText>
  );
}

const styles = StyleSheet.create({ digits: { fontVariant: ['tabular-nums'] } });
