/*
 * Lists the categories of what the gym sells as picture cards and opens the page that suits each
 * one's product type. `WebCategories` does the work and can be placed inside another page, while
 * the scene wraps it in a screen. The query supplies the data along with the states that the list
 * needs for loading, failure and refreshing.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { WebCategory } from '@/api/booking/records';
import { brand } from '@/config/style';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { Touchable } from '@/ui/buttons/Touchable';
import { HeaderPicture } from '@/ui/headers/HeaderPicture';
import { picturePlace, ShadedTexts } from '@/ui/images/ShadedTexts';
import { Screen } from '@/ui/layout/Screen';
import { List } from '@/ui/lists/List';
import { Text } from '@/ui/text/Text';
import { getImageUrlForItem } from '../brp/pictures';
import { useWebCategoriesQuery } from '../brp/queries';

/**
 * Used for the card's style as well as the list's row height, which have to agree.
 */
const CARD_HEIGHT = 180;

function CategoryCard({ category, onPress }: { category: WebCategory; onPress: () => void }) {
  const { width } = useWindowDimensions();
  return (
    <Touchable label={category.name} onPress={onPress} pressedOpacity={0.8} style={styles.card}>
      <View style={picturePlace.aboveTexts}>
        <HeaderPicture
          source={getImageUrlForItem(category, width) ?? 'book_grouptraining'}
          standIn="book_grouptraining"
        />
      </View>
      <ShadedTexts style={styles.texts}>
        <Text variant="h3" onPicture>
          {category.name}
        </Text>
      </ShadedTexts>
    </Touchable>
  );
}

/** What the gym sells, by category. */
export function WebCategories() {
  // Until there is data the list gets an empty array, and the remaining fields of the query tell
  // it why.
  const { data = [], ...states } = useWebCategoriesQuery();

  function open(webCategory: WebCategory) {
    // The product type decides the page, and each page receives the whole category. The three
    // checks exclude each other, so one press opens one page at most; with any other type nothing
    // happens.
    const { productType } = webCategory;
    if (productType === 'GROUP_ACTIVITY') ReactNavigationActions.brp_booking_calendar({ startPage: 0, webCategory });
    if (productType === 'SERVICE') ReactNavigationActions.brp_services({ webCategory });
    if (productType === 'VALUE_CARD') ReactNavigationActions.brp_valuecards({ webCategory });
  }

  return (
    <View style={styles.page}>
      <List
        {...states}
        rowHeight={CARD_HEIGHT}
        data={data}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <CategoryCard category={item} onPress={() => open(item)} />}
        contentContainerStyle={styles.list}
      />
    </View>
  );
}

/** The same as a page of its own. */
export const BrpBookingOverviewScene = () => (
  <Screen background={brand.colors.page_background} edges={['top']}>
    <WebCategories />
  </Screen>
);

/**
 * The texts sit at the bottom of the card, and the hidden overflow cuts the picture to the rounded
 * corners.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: brand.colors.page_background },
  list: { gap: 12, padding: 16 },
  card: { height: CARD_HEIGHT, justifyContent: 'flex-end', overflow: 'hidden', borderRadius: brand.radius },
  texts: { paddingHorizontal: 16, paddingBottom: 12 },
});
