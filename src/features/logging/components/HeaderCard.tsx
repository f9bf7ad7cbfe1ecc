/*
 * Draws a dark card with the activity's picture and name at the top and a text field for a title
 * below. The title is held by the owner, who gets each change through `onChangeTitle`.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { TextInput } from '@/ui/fields/TextInput';
import { useFocusRing } from '@/ui/fields/useFocusRing';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { growthBeside, picturePlace, ShadedTexts } from '@/ui/images/ShadedTexts';
import { pictureShadow, Text } from '@/ui/text/Text';

interface Props {
  picture: string | undefined;
  name: string | undefined;
  title: string | undefined;
  /**
   * Serves as both label and placeholder, so the field keeps its name for screen readers once the
   * placeholder has given way to a title.
   */
  titleHint: string;
  onChangeTitle: (title: string) => void;
}

/**
 * Taken out here because both the component and the styles below use them.
 */
const { white, dark_background } = brand.colors;

/** The activity's name on its picture, over the field for the member's own title. */
export function HeaderCard({ picture, name, title, titleHint, onChangeTitle }: Props) {
  // The ring is asked for in white, to stand out from the dark card.
  const { ring, handlers } = useFocusRing({}, white);
  // Without a name the heading is left out and only the caption remains. A long name gets two
  // lines at most, and its growth with the system's font size is capped by a limit worked out from
  // the name itself.
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <RemotePicture uri={picture} style={picturePlace.besideTexts} />
        <ShadedTexts beside style={styles.texts}>
          <Text variant="h8" onPicture style={styles.caption}>
            {strings('log_activity.activity')}
          </Text>
          {name ? (
            <Text
              role="heading"
              variant="h2"
              onPicture
              numberOfLines={2}
              maxFontSizeMultiplier={growthBeside(name, 'h2', 14)}
            >
              {name}
            </Text>
          ) : null}
        </ShadedTexts>
      </View>
      <TextInput
        {...handlers}
        label={titleHint}
        placeholder={titleHint}
        placeholderTextColor="rgba(255, 255, 255, 0.85)"
        cursorColor={white}
        returnKeyType="done"
        value={title ?? ''}
        onChangeText={onChangeTitle}
        style={[styles.title, ring]}
      />
    </View>
  );
}

/**
 * `overflow` cuts the picture off at the card's rounded corners. In `title` the shadow is spread
 * first, so that the field's own values win over it.
 */
const styles = StyleSheet.create({
  card: {
    borderRadius: brand.radius,
    overflow: 'hidden',
    backgroundColor: dark_background,
  },
  head: { minHeight: 104 },
  texts: { gap: 2, padding: 14, paddingBottom: 8 },
  caption: { letterSpacing: 1, textTransform: 'uppercase' },
  title: {
    ...pictureShadow,
    height: 44,
    margin: 14,
    paddingHorizontal: 12,
    borderRadius: 8,
    color: white,
    fontSize: 14,
    textAlign: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.14)',
  },
});
