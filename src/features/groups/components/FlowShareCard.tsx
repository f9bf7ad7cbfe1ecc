/*
 * Shows an input, a picture editor and a share button for a draft that the parent keeps. Typing,
 * pictures and the sending flag go up through onChange and come back as the draft prop, so the
 * card can be unmounted without losing the post. Sharing marks the draft as sending, waits for the
 * store, and then either empties the draft or frees it again and tells the parent.
 */
import type { Dispatch, SetStateAction } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GroupReference } from '@/api/groups/records';
import { brand } from '@/config/style';
import { displayName } from '@/features/common/displayName';
import { useDiscardQuestion } from '@/features/common/useDiscardQuestion';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import { postMessageToGroup } from '@/store/groups/feed/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/user/selectors';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { TextInput } from '@/ui/fields/TextInput';
import { Avatar } from '@/ui/images/Avatar';
import { GUTTER } from '@/ui/layout/Section';
import { ImageEditor } from '@/ui/photos/ImageEditor';

export interface PostDraft {
  text: string;
  images: string[];
  /** How many were posted before it. A new editor is an empty one. */
  posts: number;
  /**
   * Kept in the draft, so that a card mounted during a request still shows it and locks the
   * fields.
   */
  sending?: boolean;
}

export const emptyPost: PostDraft = { text: '', images: [], posts: 0 };

interface Props {
  group: GroupReference;
  draft: PostDraft;
  onChange: Dispatch<SetStateAction<PostDraft>>;
  onFailed: () => void;
}

/** Writes a post to the open group, at the head of its feed. */
export function FlowShareCard({ group, draft, onChange, onFailed }: Props) {
  const dispatch = useAppDispatch();
  const user = useAppSelector(selectUser);
  const filter = useAppSelector((state) => state.social.flowFilter);
  // It may have begun on a card that another group has closed since.
  const { text, images, posts, sending } = draft;
  // Merges into the draft as the parent holds it at that moment, so a change made after a wait
  // does not put back old text or pictures.
  const change = (fields: Partial<PostDraft>) => onChange((held) => ({ ...held, ...fields }));
  // The feed shown decides where the post goes: the filter group_post goes with postitems, any
  // other with groupitems.
  const list = filter === 'group_post' ? 'postitems' : 'groupitems';

  const share = useSubmit(async () => {
    change({ sending: true });
    const isPosted = await dispatch(postMessageToGroup(group.id, text, images, undefined, filter, list));
    // Replaces the whole draft, which also drops the sending flag. The count goes up, say from 0
    // to 1, and as the key of ImageEditor it mounts a fresh one without the old pictures.
    if (isPosted) return onChange({ ...emptyPost, posts: posts + 1 });
    change({ sending: false });
    onFailed();
  });
  // Blanks alone, such as three spaces, do not count as a post here, just as they leave the share
  // button disabled.
  useDiscardQuestion(text.trim() !== '' || images.length > 0, sending);

  return (
    <View style={styles.card}>
      <View style={styles.writing}>
        <Avatar uri={user.image} name={displayName(user)} size={36} />
        <TextInput
          multiline
          label={strings('social.post_text_placeholder')}
          placeholder={strings('social.post_text_placeholder')}
          value={text}
          readOnly={sending}
          onChangeText={(typed) => change({ text: typed })}
          style={styles.input}
        />
      </View>
      <View style={styles.foot}>
        <View style={styles.images}>
          <ImageEditor
            key={posts}
            edits={{ addedImages: images }}
            editable={!sending}
            onUpdate={({ addedImages }) => change({ images: addedImages })}
          />
        </View>
        <GradientButton
          text={strings('social.share')}
          colorPreset="primary"
          disabled={text.trim() === '' && images.length === 0}
          loading={sending}
          onPress={share.run}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...brand.styles.flowCard, gap: 12, marginHorizontal: GUTTER, marginBottom: 12, padding: 12 },
  writing: { flexDirection: 'row', gap: 12 },
  input: { flex: 1, minHeight: 60, paddingTop: 8, fontSize: 14, textAlignVertical: 'top' },
  foot: { flexDirection: 'row', alignItems: 'flex-end', gap: 12 },
  images: { flex: 1 },
});
