/*
 * Shows a shop's page from the record in the route: its name and tagline over the picture, a mail
 * button, its coaches, its description and its featured products. Only the coaches are loaded, and
 * only for a member who is logged in, so the rest can be drawn at once. A press on a coach hands
 * the whole coach record to the next screen, which can show the name before it has loaded anything
 * itself.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { COACH_WIDTH, CoachView } from '@/features/diary/components/CoachView';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { ScreenProps } from '@/navigation/types';
import { openLink } from '@/platform/links';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadShopCoaches } from '@/store/shop/products/actions';
import { OutlineButton } from '@/ui/buttons/OutlineButton';
import { DetailPage } from '@/ui/layout/DetailPage';
import { prose, Section } from '@/ui/layout/Section';
import { Shelf } from '@/ui/lists/Shelf';
import { useLoad } from '@/ui/lists/useLoad';
import { Text } from '@/ui/text/Text';
import { ProductCard } from '../components/ProductCard';

/** Who is behind a channel, and what they are proud of. */
export function AboutChannelScene({ route }: ScreenProps<'aboutShop'>) {
  // The default list matters: the card width and the last shelf both read featured_products
  // without a check.
  const { id, name, tagline, header, contact_email, about, featured_products = [] } = route.params.shop;
  const dispatch = useAppDispatch();
  const { width } = useWindowDimensions();
  const isLoggedIn = useAppSelector(({ auth }) => auth.isLoggedIn);
  // Logged out there is no loader to run, and the list falls back to empty, as it does while the
  // coaches load.
  const coaches = useLoad(isLoggedIn ? () => dispatch(loadShopCoaches(id)) : null, id).result?.coaches ?? [];
  // A single product gets nearly the full width; with several, 85% leaves part of the next card in
  // view. At a width of 400 that is 368 or 340, with a height of 220 in both cases.
  const card = { width: featured_products.length === 1 ? width - 32 : width * 0.85, height: width * 0.55 };

  return (
    <DetailPage
      title={name}
      picture={header}
      header={
        <View style={styles.header}>
          <Text role="heading" variant="h1" onPicture align="center" numberOfLines={2} style={styles.passive}>
            {name}
          </Text>
          {tagline ? (
            <Text onPicture align="center" numberOfLines={2} style={styles.passive}>
              {tagline}
            </Text>
          ) : null}
          {contact_email ? (
            <OutlineButton
              text={strings('shop.contact')}
              onPress={() => openLink(`mailto:${contact_email}`)}
              style={styles.contact}
            />
          ) : null}
        </View>
      }
    >
      <Shelf
        title={strings('shop.shop_coaches_title', { count: coaches.length })}
        data={coaches}
        keyExtractor={(coach) => String(coach.user.id)}
        cardWidth={COACH_WIDTH}
        renderCard={(coach) => <CoachView coach={coach} onPressItem={() => ReactNavigationActions.coach({ coach })} />}
      />
      {about ? (
        <Section>
          <Text role="heading" variant="h4">
            {strings('shop.about_channel', { channel: name })}
          </Text>
          <Text style={prose}>{about}</Text>
        </Section>
      ) : null}
      <Shelf
        title={strings('shop.featured_products')}
        data={featured_products}
        keyExtractor={(product) => String(product.id)}
        cardWidth={card.width}
        renderCard={(product) => <ProductCard product={product} row={featured_products} hideShopTag style={card} />}
      />
    </DetailPage>
  );
}

/**
 * The header lets touches through to what lies behind it, yet box-none keeps its children
 * pressable, which the contact button needs. The texts are passive so that they do not catch
 * touches either.
 */
const styles = StyleSheet.create({
  header: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 4,
    paddingHorizontal: 16,
    paddingBottom: 16,
    pointerEvents: 'box-none',
  },
  passive: { pointerEvents: 'none' },
  contact: { marginTop: 8 },
});
