/*
 * Chooses the body of an entry's detail view by the entry's type and hands it the data. It renders
 * no layout of its own. A new type needs its own case here, since an unknown one shows nothing.
 */
import type { NotationRecord } from '@/api/diary/records';
import type { KeyboardRequest } from '@/features/social/components/useCommentInput';
import { CommentSection } from '../detail/CommentSection';
import type { Owner } from '../detail/CrewliftPoints';
import { Measurements, Test } from './measuredBodies';
import { NotationWorkout } from './NotationWorkout';
import { Image, Knowledge } from './pictureBodies';
import { Steps } from './Steps';
import { Task } from './Task';
import { Weight } from './Weight';

interface Props {
  entry: NotationRecord;
  user: Owner;
  isFriend: boolean;
  editMode?: boolean;
  refreshItem: () => Promise<void>;
  onRenderKeyboard: (request: KeyboardRequest) => void;
}

/** The sections that an entry of this kind has. */
export function Notation({ entry: { type, data }, user, isFriend, editMode, ...requests }: Props) {
  // Switching on the type also narrows `data` to the record of that type, which is what lets each
  // body take its own kind of data.
  switch (type) {
    case 'workout':
      // `requests` holds refreshItem and onRenderKeyboard, which the workout's body alone uses.
      return <NotationWorkout data={data} user={user} isFriend={isFriend} {...requests} />;
    case 'weight':
      return <Weight data={data} />;
    case 'steps':
      return <Steps data={data} />;
    case 'feeling':
    case 'injury':
      return <CommentSection text={data.description} />;
    case 'padelrank':
      return <CommentSection text={data.comment} />;
    case 'task':
      // A friend's task is shown without its media.
      return <Task data={data} user={user} editMode={editMode} showMedia={!isFriend} />;
    case 'test':
      return <Test data={data} />;
    case 'image':
      return data.isKnowledge ? <Knowledge data={data} /> : <Image data={data} user={user} />;
    case 'measure':
      return <Measurements data={data} />;
    default:
      return null;
  }
}
