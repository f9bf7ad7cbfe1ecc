/*
 * Shows one news item in full: title over its first picture, then date, text, further pictures and
 * attachments. The item arrives complete in the route's parameters, so nothing is loaded here. The
 * last two parts are left out when they would be empty.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { PhotoStrip } from '@/features/social/components/cards/PhotoStrip';
import type { ScreenProps } from '@/navigation/types';
import { DetailPage } from '@/ui/layout/DetailPage';
import { prose, Section } from '@/ui/layout/Section';
import { RowsCard } from '@/ui/lists/RowsCard';
import { Text } from '@/ui/text/Text';
import { TextWithLink } from '@/ui/text/TextWithLink';
import { AttachmentRow } from '../components/AttachmentRow';
import { publishedText } from '../publishedText';

/** A whole news item, and the ways to what it is about. */
export function NewsScene({ route }: ScreenProps<'news'>) {
  const { newsitem } = route.params;
  // Three images give one header picture and a strip of two. With no images `first` is undefined,
  // the header takes its stock picture and the strip disappears.
  const [first, ...others] = newsitem.images.map(({ large_url }) => large_url);
  // The attachment keys join type and id because ids of different kinds may coincide, as with a
  // group 5 and a product 5.
  return (
    <DetailPage
      title={newsitem.title}
      picture={first ?? 'class_background'}
      headerHeight={220}
      header={
        <View style={styles.header}>
          <Text role="heading" variant="h1" onPicture>
            {newsitem.title}
          </Text>
        </View>
      }
    >
      <Section>
        <Text variant="smallBody" color={brand.colors.light_text}>
          {publishedText(newsitem)}
        </Text>
        <TextWithLink text={newsitem.content} style={prose} />
      </Section>
      {others.length > 0 ? <PhotoStrip addresses={others} /> : null}
      {newsitem.attachments.length > 0 ? (
        <Section>
          <RowsCard>
            {newsitem.attachments.map((attachment) => (
              <AttachmentRow key={`${attachment.type} ${attachment.id}`} attachment={attachment} />
            ))}
          </RowsCard>
        </Section>
      ) : null}
    </DetailPage>
  );
}

/**
 * The heading takes no touches, so they reach whatever lies beneath it.
 */
const styles = StyleSheet.create({
  header: { padding: 16, pointerEvents: 'none' },
});
