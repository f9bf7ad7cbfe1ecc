/*
 * Lets a member write a post with text and pictures and hands both to the `onPost` of the route's
 * parameters. Text and pictures live in local state, which starts from what was left behind for
 * the same group. Sending runs through `useSubmit`, whose busy flag locks the fields and the post
 * button. A truthy answer closes the popup, and a falsy one leaves it open and stores the input.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { useDiscardQuestion } from '@/features/common/useDiscardQuestion';
import { useLeftBehind } from '@/features/common/useLeftBehind';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import type { ScreenProps } from '@/navigation/types';
import { IconButton } from '@/ui/buttons/IconButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { TextInput } from '@/ui/fields/TextInput';
import { KeyboardAwareScrollViewWrapper } from '@/ui/layout/KeyboardAwareScrollViewWrapper';
import { Screen } from '@/ui/layout/Screen';
import { ImageEditor } from '@/ui/photos/ImageEditor';
import { usePopup } from '@/ui/popups/usePopup';
import { Text } from '@/ui/text/Text';
import { useTextScale } from '@/ui/text/useTextScale';

/** Writes a post. It closes only once the post has gone through, so a failure loses nothing. */
export function PostInput({ route, navigation }: ScreenProps<'postInput'>) {
  const { onPost, group } = route.params;
  const popup = usePopup();
  // The key contains the group, so input left for one group does not turn up in another. `typed`
  // only seeds the two states below: `useState` ignores its argument after the first render.
  const { typed, leave } = useLeftBehind<{ text: string; images: string[] }>(`post ${group}`);
  const [text, setText] = useState(typed?.text ?? '');
  const [images, setImages] = useState(typed?.images ?? []);
  // Success is the truthy result of `onPost`, not merely the lack of an error. If it rejects,
  // neither branch runs and the rejection goes on to `useSubmit`.
  const post = useSubmit(async () => {
    if (await onPost(text, images)) popup.close({ fade: false });
    else leave({ text, images });
  });
  // Looser than `ready` on purpose of loss, not of sending: a lone space or a picture without text
  // counts as input here but cannot be posted.
  useDiscardQuestion(text !== '' || images.length > 0, post.busy);
  // Equal sides centre the title. A larger text needs their room.
  const side = useTextScale() === 1 && styles.side;
  // Pictures alone are not enough. Trimming serves the check only, and `onPost` gets the text as
  // typed.
  const ready = text.trim() !== '' && !post.busy;

  return (
    <Screen background="white">
      <View style={styles.header}>
        <View style={side}>
          <IconButton icon="cross" label={strings('kit.close')} onPress={navigation.goBack} />
        </View>
        <Text role="heading" variant="header" align="center" style={styles.title}>
          {strings('kit.create_post')}
        </Text>
        <View style={side}>
          <TextButton
            text={strings('kit.post')}
            color={ready ? brand.colors.primary : brand.colors.light_text}
            disabled={!ready}
            showArrow={false}
            style={styles.post}
            onPress={post.run}
          />
        </View>
      </View>
      <KeyboardAwareScrollViewWrapper contentContainerStyle={styles.content}>
        <TextInput
          autoFocus
          multiline
          label={strings('kit.write_something')}
          placeholder={strings('kit.write_something')}
          value={text}
          readOnly={post.busy}
          style={styles.input}
          onChangeText={setText}
        />
        <ImageEditor
          edits={{ addedImages: images }}
          editable={!post.busy}
          onUpdate={({ addedImages }) => setImages(addedImages)}
        />
      </KeyboardAwareScrollViewWrapper>
    </Screen>
  );
}

/**
 * The title may shrink, so a long one gives way to the buttons beside it. `space-between` keeps
 * those at the edges when the sides have no flex. In `input` the shared field style comes first,
 * so that the values after it win.
 */
const styles = StyleSheet.create({
  header: {
    minHeight: 44,
    paddingHorizontal: 6,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  side: { flex: 1 },
  title: { flexShrink: 1 },
  post: { minHeight: 44, alignSelf: 'flex-end', paddingHorizontal: 10 },
  content: { gap: 16, padding: 16 },
  input: {
    ...brand.styles.field,
    height: 150,
    paddingVertical: 12,
    paddingHorizontal: 12,
    textAlignVertical: 'top',
  },
});
