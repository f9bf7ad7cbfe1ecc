/*
 * Gathers a route map and an entry's pictures into one list and shows it under a heading, as a row
 * that scrolls sideways or as a stack. The map is given the same fields as a picture, so
 * everything after that treats the two alike. Each tile shows the medium size and opens the large
 * one in the lightbox.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { PictureRecord } from '@/api/diary/records';
import { routeMapUrl } from '@/api/logging/iconAddresses';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { Touchable } from '@/ui/buttons/Touchable';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { GUTTER } from '@/ui/layout/Section';
import { Text } from '@/ui/text/Text';

interface Props {
  /**
   * A single record is accepted as well as a list, and it also gets a lower lightbox.
   */
  images?: PictureRecord[] | PictureRecord | null;
  /** URL-encoded. The map comes first. */
  route_image_url?: string;
  titleString?: string;
  /** False stacks the pictures, without margins of their own. */
  horizontal?: boolean;
}

/** An entry's pictures under a heading. A tap shows one large. */
export function Images({
  images,
  route_image_url,
  titleString = strings('attached_images'),
  horizontal = true,
}: Props) {
  const window = useWindowDimensions();
  const map = route_image_url && routeMapUrl(route_image_url);
  // Wrapping and flattening brings the three forms together: a list [a, b] becomes [a, b], a
  // single record a becomes [a], and null becomes an empty list. Pictures are numbered from 1
  // whether or not a map precedes them. The labels also serve as React keys, so they have to stay
  // distinct.
  const pictures = [
    ...(map ? [{ medium_url: map, large_url: map, label: strings('diary.route_map') }] : []),
    ...[images ?? []]
      .flat()
      .map((image, index) => ({ ...image, label: strings('diary.picture_x', { number: index + 1 }) })),
  ];
  // Leaves out the heading too, so callers need not check for pictures first.
  if (pictures.length === 0) return null;

  // On a window of 400 by 800 a list opens at 380 by 780, and a single record at 380 by 320.
  const enlarged = { width: window.width - 20, height: images && !Array.isArray(images) ? 320 : window.height - 20 };
  // The map counts here, so a map and one picture already make a strip. A tile then takes 70% of
  // the window's width, 280 of 400, which lets the next one peek in.
  const isStrip = horizontal && pictures.length > 1;
  const tiles = pictures.map(({ medium_url, large_url, label }) => (
    <Touchable
      key={label}
      label={label}
      pressedOpacity={0.8}
      onPress={() => ReactNavigationActions.image_lightbox({ imageSource: large_url, ...enlarged })}
    >
      <RemotePicture uri={medium_url} style={[styles.picture, isStrip && { width: window.width * 0.7, height: 160 }]} />
    </Touchable>
  ));

  return (
    <View style={[styles.column, horizontal && styles.margins]}>
      <Text role="heading" variant="h4">
        {titleString}
      </Text>
      {isStrip ? (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.toTheEdges}
          contentContainerStyle={styles.strip}
        >
          {tiles}
        </ScrollView>
      ) : (
        tiles
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 10 },
  margins: { paddingHorizontal: GUTTER },
  toTheEdges: { marginHorizontal: -GUTTER },
  strip: { gap: 15, paddingHorizontal: GUTTER },
  picture: { height: 180, borderRadius: brand.radius, backgroundColor: brand.colors.grey_background },
});
