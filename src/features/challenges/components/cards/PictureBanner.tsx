import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { joinTexts } from '@/lib/text';
import { Touchable } from '@/ui/buttons/Touchable';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { picturePlace, ShadedTexts } from '@/ui/images/ShadedTexts';
import { Text } from '@/ui/text/Text';

interface Props {
  image?: string;
  title: string;
  text?: string;
  /** "link" for what opens outside the app. */
  role?: 'link';
  onPress: () => void;
}

/** A picture with a line or two on it, as the campaign and its banner are drawn. */
export function PictureBanner({ image, title, text, ...press }: Props) {
  return (
    <Touchable {...press} label={joinTexts([title, text])} pressedOpacity={0.85} style={styles.card}>
      <RemotePicture uri={image} style={picturePlace.besideCorner} />
      <ShadedTexts beside style={styles.ground}>
        <View style={styles.texts}>
          <Text variant="h5" onPicture numberOfLines={2}>
            {title}
          </Text>
          {text ? (
            <Text variant="tabText" onPicture numberOfLines={3}>
              {text}
            </Text>
          ) : null}
        </View>
      </ShadedTexts>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { ...brand.styles.pictureCard, minHeight: 78, justifyContent: 'flex-end', overflow: 'hidden' },
  // A title in two lines over a short text makes the card no higher, so that its place is known before it has come.
  ground: { paddingVertical: 9, paddingHorizontal: 12 },
  texts: { gap: 2, marginVertical: 'auto' },
});
