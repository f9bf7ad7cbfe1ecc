import type { WorkoutData } from '@/api/diary/records';
import { SocialActions } from '@/features/social/components/SocialActions';
import type { KeyboardRequest } from '@/features/social/components/useCommentInput';
import { deleteComment, sendBoost, sendComment } from '@/store/diary/entry/actions';
import { useAppDispatch } from '@/store/hooks';
import type { Thunk } from '@/store/types';
import { Card } from '@/ui/layout/Card';
import { Section } from '@/ui/layout/Section';
import type { Owner } from '../detail/CrewliftPoints';

interface Props {
  id: number;
  data: WorkoutData;
  user: Owner;
  refreshItem: () => Promise<void>;
  onRenderKeyboard: (request: KeyboardRequest) => void;
}

/** The boosts and comments of a workout. */
export function WorkoutSocial({ id, data, user, refreshItem, onRenderKeyboard }: Props) {
  const dispatch = useAppDispatch();

  async function send(change: Thunk<boolean>): Promise<boolean> {
    const worked = await dispatch(change);
    // After a failure a reload would only fail too, and close the screen.
    if (worked) await refreshItem();
    return worked;
  }
  const comment = (text: string) => send(sendComment(id, 'workout', text, data.date));
  // The member stands in for an owner that is not known, which must not put their name on a friend's workout.
  const owner = user.id !== undefined && user.id === (data.user_id ?? user.id) ? { ...user, id: user.id } : undefined;

  return (
    <Section>
      <Card padded={false}>
        <SocialActions
          item={{ id, object: { ...data, ...data.object?.object }, user: owner }}
          target={{ kind: 'workout', id }}
          uploadComment={(_itemId, text) => comment(text)}
          deleteComment={(commentId) => send(deleteComment(commentId, id, 'workout'))}
          boost={(_itemId, boosted) => send(sendBoost(id, boosted, data.date))}
          refreshItem={refreshItem}
          onRenderKeyboard={() => onRenderKeyboard({ sendTextCB: comment })}
        />
      </Card>
    </Section>
  );
}
