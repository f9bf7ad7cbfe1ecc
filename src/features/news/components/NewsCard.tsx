/*
 * Draws a news item as a card that is one single button: picture if there is one, date, title and
 * up to five lines of content with white space collapsed. A tap either hands the whole item to the
 * news page or, for a member who is shut out, explains why it stays closed. That choice is made
 * from the store, so lists that use the card need not know about it.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { NewsItem } from '@/api/news/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { joinTexts } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { showMessage } from '@/store/dialogs';
import { useAppSelector } from '@/store/hooks';
import { selectIsShutOut } from '@/store/user/subscription';
import { Icon } from '@/ui/images/Icon';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Card } from '@/ui/layout/Card';
import { Text } from '@/ui/text/Text';
import { publishedText } from '../publishedText';

interface Props {
  newsitem: NewsItem;
  /**
   * Goes to the outer card, so that a list can set the margins between cards.
   */
  style?: StyleProp<ViewStyle>;
}

const { light_text, primary } = brand.colors;

/** The picture and the first lines of a news item, which a tap opens. */
export function NewsCard({ newsitem, style }: Props) {
  // Being shut out changes only what a tap does; the card looks the same and keeps its excerpt.
  const isShutOut = useAppSelector(selectIsShutOut);
  const { title, content, images } = newsitem;
  const published = publishedText(newsitem);
  // An empty line would be one of the few.
  const excerpt = content.replace(/\s+/g, ' ');

  const open = () =>
    isShutOut
      ? showMessage(strings('ostavo.not_subscriber_title'), strings('ostavo.not_subscriber_text'))
      : ReactNavigationActions.news({ newsitem });

  // The label joins title and date for the card as a whole. Without an image the frame is left out
  // altogether, so no blank band stands above the texts.
  return (
    <Card padded={false} label={joinTexts([title, published])} onPress={open} style={style}>
      {images[0] ? (
        <View style={styles.frame}>
          <RemotePicture uri={images[0].large_url} style={styles.picture} />
        </View>
      ) : null}
      <View style={styles.texts}>
        <Text variant="smallBody" color={light_text}>
          {published}
        </Text>
        <Text variant="h3">{title}</Text>
        <Text numberOfLines={5} style={styles.content}>
          {excerpt}
        </Text>
        <View style={styles.more}>
          <Text variant="h7" color={primary}>
            {strings('show_more')}
          </Text>
          <Icon icon="disclosure_small" size={16} color={primary} />
        </View>
      </View>
    </Card>
  );
}

/**
 * The picture is half as high as it is wide. On a card 400 wide it would be 200 high, so the frame
 * cuts 10 off the top and the bottom; up to a width of 360 it shows whole.
 */
const styles = StyleSheet.create({
  // Lower on a narrow phone, whose first title must show too.
  frame: { maxHeight: 180, justifyContent: 'center', overflow: 'hidden' },
  // A phone would make a picture narrower whose own height has a limit.
  picture: { width: '100%', aspectRatio: 2, backgroundColor: brand.colors.tint },
  texts: { gap: 4, padding: 16 },
  content: { lineHeight: 20 },
  more: { flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 8 },
});
