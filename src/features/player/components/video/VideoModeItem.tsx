import type { PlayableItem } from '@/store/player/items';
import type { ItemViewProps } from './itemView';
import { VideoModeExercise } from './VideoModeExercise';
import { VideoModeRest } from './VideoModeRest';
import { VideoModeTimedLap } from './VideoModeTimedLap';

/** Give it a new key for every place: its countdown starts afresh, and lasts through a turn of the phone. */
export function VideoModeItem({ item, ...props }: ItemViewProps<PlayableItem>) {
  if (item.type === 'exercise') return <VideoModeExercise key={item.data.exercise_id} item={item} {...props} />;
  if (item.type === 'rest') return <VideoModeRest item={item} {...props} />;
  return <VideoModeTimedLap item={item} {...props} />;
}
