import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GroupReference } from '@/api/groups/records';
import { brand } from '@/config/style';
import { displayName } from '@/features/common/displayName';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import { postMessageToGroup } from '@/store/groups/feed/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/user/selectors';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { TextInput } from '@/ui/fields/TextInput';
import { Avatar } from '@/ui/images/Avatar';
import { ImageEditor } from '@/ui/photos/ImageEditor';

/** Writes a post to the open group, at the head of its feed. */
export function FlowShareCard({ group }: { group: GroupReference }) {
  const dispatch = useAppDispatch();
  const user = useAppSelector(selectUser);
  const filter = useAppSelector((state) => state.social.flowFilter);
  const [text, setText] = useState('');
  const [images, setImages] = useState<string[]>([]);
  // A new editor is an empty one.
  const [posts, setPosts] = useState(0);
  const list = filter === 'group_post' ? 'postitems' : 'groupitems';

  const share = useSubmit(async () => {
    if (!(await dispatch(postMessageToGroup(group.id, text, images, undefined, filter, list)))) return;
    setText('');
    setImages([]);
    setPosts((count) => count + 1);
  });

  return (
    <View style={styles.card}>
      <View style={styles.writing}>
        <Avatar uri={user.image} name={displayName(user)} size={36} />
        <TextInput
          multiline
          label={strings('social.post_text_placeholder')}
          placeholder={strings('social.post_text_placeholder')}
          value={text}
          readOnly={share.busy}
          onChangeText={setText}
          style={styles.input}
        />
      </View>
      <View style={styles.foot}>
        <View style={styles.images}>
          <ImageEditor key={posts} onUpdate={({ addedImages }) => setImages(addedImages)} />
        </View>
        <GradientButton
          text={strings('social.share')}
          colorPreset="primary"
          disabled={text === '' && images.length === 0}
          loading={share.busy}
          onPress={share.run}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...brand.styles.flowCard, gap: 12, marginHorizontal: 12, marginBottom: 12, padding: 12 },
  writing: { flexDirection: 'row', gap: 12 },
  input: { flex: 1, minHeight: 60, paddingTop: 8, fontSize: 14, textAlignVertical: 'top' },
  foot: { flexDirection: 'row', alignItems: 'flex-end', gap: 12 },
  images: { flex: 1 },
});
