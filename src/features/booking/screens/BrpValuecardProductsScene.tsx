/*
 * Lists the value cards of one web category and sends the chosen one to checkout. The query
 * supplies the products, the business unit and the list's loading states; `ProductList` draws each
 * product through `renderCard`.
 */
import type { ValuecardProduct } from '@/api/booking/purchaseRecords';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { ScreenProps } from '@/navigation/types';
import { prose } from '@/ui/layout/Section';
import { Text } from '@/ui/text/Text';
import { useValuecardsQuery } from '../brp/shopQueries';
import { ProductCard } from '../components/ProductCard';
import { ProductList } from '../components/ProductList';

export function BrpValuecardProductsScene({ route }: ScreenProps<'brp_valuecards'>) {
  const { webCategory } = route.params;
  const { data, businessUnit, ...states } = useValuecardsQuery(webCategory.id);

  // A press does nothing while `businessUnit` is undefined, because checkout needs it together
  // with the card. The check is against undefined, so a falsy unit such as 0 would still go
  // through.
  const renderCard = (valuecardProduct: ValuecardProduct) => (
    <ProductCard
      name={valuecardProduct.name}
      description={<Text style={prose}>{valuecardProduct.description}</Text>}
      price={valuecardProduct.price}
      button={strings('shop.buy_product')}
      onPress={() =>
        businessUnit !== undefined && ReactNavigationActions.brp_purchase_checkout({ valuecardProduct, businessUnit })
      }
    />
  );
  return <ProductList {...states} webCategory={webCategory} products={data} renderProduct={renderCard} />;
}
