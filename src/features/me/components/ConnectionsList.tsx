import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/user/selectors';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { OutlineButton } from '@/ui/buttons/OutlineButton';
import { RowsCard } from '@/ui/lists/RowsCard';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { type ConnectionItem, connectionItems, servicePicture } from '../connections';

interface Props {
  /** Without it the list only tells what there is. */
  onOpen?: (item: ConnectionItem) => void;
}

/** The services from which a member's data can be imported. */
export function ConnectionsList({ onOpen }: Props) {
  const user = useAppSelector(selectUser);
  return (
    // The heading stands on the card, since the ground below may be of any colour.
    <RowsCard>
      <SectionHeader title={strings('home.connections.imports')} />
      {connectionItems(user).map((item) => (
        <View key={item.id} role="group" aria-label={item.title} style={styles.row}>
          <Picture name={servicePicture(item.id)} size={44} />
          <View style={styles.body}>
            <View style={styles.texts}>
              <Text variant="subTitle">{item.title}</Text>
              <Text variant="smallBody" color={brand.colors.light_text}>
                {strings(`home.connections.${item.id}`)}
              </Text>
            </View>
            {onOpen ? <ConnectionButton item={item} onPress={() => onOpen(item)} /> : null}
          </View>
        </View>
      ))}
    </RowsCard>
  );
}

function ConnectionButton({ item: { connected }, onPress }: { item: ConnectionItem; onPress: () => void }) {
  if (!connected) {
    return <OutlineButton text={strings('home.connections.connect')} color={brand.colors.primary} onPress={onPress} />;
  }
  return (
    <GradientButton
      text={strings('home.connections.connected')}
      icon="checkmark"
      colorPreset="unselected"
      onPress={onPress}
      iconStyle={styles.check}
      style={styles.connected}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, padding: 16 },
  // The button moves below the texts where there is no room beside them.
  body: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  texts: { flexGrow: 1, flexBasis: 130, gap: 2 },
  check: { width: 14, height: 14 },
  // As wide as "Connect".
  connected: { minWidth: 120, paddingHorizontal: 8 },
});
