/*
 * Frames one part of the scan: a centred heading with an info button, above a card that holds the
 * children. The name picks the heading as well as the explanation, which a lightbox opens under
 * that same heading.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { IconButton } from '@/ui/buttons/IconButton';
import { Card } from '@/ui/layout/Card';
import { Text } from '@/ui/text/Text';

interface Props {
  /**
   * Each name is spliced into two text keys, the name itself and the name with `_info`, so a new
   * one needs both texts.
   */
  name:
    | 'segmental_analysis'
    | 'muscle_fat_analysis'
    | 'obesity_analysis'
    | 'body_composition_history'
    | 'visceral_fat_level'
    | 'weight_control';
  children: ReactNode;
}

/** A part of the scan, with an explanation behind its button. */
export function ScanSection({ name, children }: Props) {
  const header = strings(`home.measurements.${name}`);
  const explain = () =>
    ReactNavigationActions.info_lightbox({ data: { header, text: strings(`home.measurements.${name}_info`) } });
  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        {/* Balances the button, so that a title is centred for as long as it fits. */}
        <View style={styles.balance} />
        <Text role="heading" variant="header" size={20} align="center" style={styles.title}>
          {header}
        </Text>
        <IconButton
          icon="info_button"
          color={brand.colors.light_text}
          label={strings('me.explanation', { name: header })}
          onPress={explain}
        />
      </View>
      <Card style={styles.card}>{children}</Card>
    </View>
  );
}

/**
 * `balance` is as wide as 44 but shrinks far more readily than the title. A long title thus takes
 * the spacer's room first and loses its own width only after that.
 */
const styles = StyleSheet.create({
  section: { gap: 8 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  balance: { width: 44, flexShrink: 10_000 },
  title: { flexGrow: 1, flexShrink: 1 },
  card: { gap: 16 },
});
