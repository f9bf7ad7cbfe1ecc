import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { TextInput } from '@/ui/fields/TextInput';
import { useFocusRing } from '@/ui/fields/useFocusRing';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { ShadedTexts } from '@/ui/images/ShadedTexts';
import { pictureShadow, Text } from '@/ui/text/Text';

interface Props {
  picture: string | undefined;
  name: string | undefined;
  title: string | undefined;
  titleHint: string;
  onChangeTitle: (title: string) => void;
}

const { white, dark_background } = brand.colors;

/** The activity's name on its picture, over the field for the member's own title. */
export function HeaderCard({ picture, name, title, titleHint, onChangeTitle }: Props) {
  const { ring, handlers } = useFocusRing({}, white);
  return (
    <View style={styles.card}>
      <RemotePicture uri={picture} style={StyleSheet.absoluteFill} />
      <ShadedTexts style={styles.texts}>
        <Text variant="h8" onPicture align="center" style={styles.caption}>
          {strings('log_activity.activity')}
        </Text>
        {name ? (
          <Text role="heading" variant="h1" onPicture align="center" numberOfLines={2}>
            {name}
          </Text>
        ) : null}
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
      </ShadedTexts>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: 156,
    justifyContent: 'flex-end',
    borderRadius: brand.radius,
    overflow: 'hidden',
    backgroundColor: dark_background,
  },
  texts: { gap: 2, padding: 14 },
  caption: { paddingTop: 8, letterSpacing: 1, textTransform: 'uppercase' },
  title: {
    ...pictureShadow,
    height: 44,
    marginTop: 16,
    paddingHorizontal: 12,
    borderRadius: 8,
    color: white,
    fontSize: 14,
    textAlign: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
});
