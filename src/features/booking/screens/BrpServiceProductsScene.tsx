/*
 * Lists the services of one web category, each with a description that can be unfolded and a
 * button that leads to its free times. The scene keeps the ids of the unfolded descriptions and
 * hands each card its flag and a toggle, so Description holds no state itself. The query's
 * remaining states go straight on to ProductList.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ServiceProduct } from '@/api/booking/purchaseRecords';
import { strings } from '@/i18n/strings';
import { amountText } from '@/i18n/unitTexts';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { ScreenProps } from '@/navigation/types';
import { MoreButton } from '@/ui/buttons/MoreButton';
import { prose } from '@/ui/layout/Section';
import { useLayoutAnimation } from '@/ui/motion/useLayoutAnimation';
import { Text } from '@/ui/text/Text';
import { useServicesQuery } from '../brp/shopQueries';
import { ProductCard } from '../components/ProductCard';
import { ProductList } from '../components/ProductList';

/**
 * A text of 119 characters is shown whole and gets no button. One of 200 shows its first 120 and
 * three dots until it is unfolded.
 */
const SHORT = 120;

interface DescriptionProps {
  text: string;
  expanded: boolean;
  onToggle: () => void;
}

function Description({ text, expanded, onToggle }: DescriptionProps) {
  const animate = useLayoutAnimation();
  const isShort = text.length < SHORT;
  // The animation is set up before the state changes, as it applies to the next layout.
  const toggle = () => {
    animate(300);
    onToggle();
  };
  return (
    <View style={styles.description}>
      <Text style={prose}>{isShort || expanded ? text : `${text.slice(0, SHORT)}...`}</Text>
      {isShort ? null : (
        <MoreButton
          text={strings(expanded ? 'home.active_program.show_less' : 'home.active_program.show_more')}
          onPress={toggle}
        />
      )}
    </View>
  );
}

export function BrpServiceProductsScene({ route }: ScreenProps<'brp_services'>) {
  const { webCategory } = route.params;
  const { data, businessUnit, ...states } = useServicesQuery(webCategory.id);
  // Kept here, since a card that is scrolled far away is taken down.
  const [expanded, setExpanded] = useState<readonly number[]>([]);

  // Builds a new array each time, since React skips an update that hands back the same one. With 3
  // and 5 unfolded, toggling 3 leaves 5, and toggling 8 gives 3, 5 and 8.
  const toggle = (id: number) =>
    setExpanded(expanded.includes(id) ? expanded.filter((one) => one !== id) : [...expanded, id]);

  // The time finder needs a business unit, so pressing the button does nothing while that is
  // undefined.
  const renderService = (service: ServiceProduct) => (
    <ProductCard
      name={service.name}
      description={
        <Description
          text={service.description}
          expanded={expanded.includes(service.id)}
          onToggle={() => toggle(service.id)}
        />
      }
      length={amountText(service.time, strings('minutes_short'))}
      price={service.price}
      button={strings('vdl.booking.find_free_slots')}
      onPress={() =>
        businessUnit !== undefined && ReactNavigationActions.brp_service_time_finder({ service, businessUnit })
      }
    />
  );
  return <ProductList {...states} webCategory={webCategory} products={data} renderProduct={renderService} />;
}

const styles = StyleSheet.create({ description: { gap: 4 } });
