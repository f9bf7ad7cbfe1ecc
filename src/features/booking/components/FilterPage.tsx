import { StyleSheet, View } from 'react-native';
import { brand, type ImageName } from '@/config/style';
import { strings } from '@/i18n/strings';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { Card } from '@/ui/layout/Card';
import { FormScreen } from '@/ui/layout/FormScreen';
import { ListRow } from '@/ui/lists/ListRow';

interface Props {
  filters: readonly {
    title: string;
    icon: ImageName;
    /** What is chosen. */
    summary: string;
    lines?: number;
    open: () => void;
  }[];
  onClear: () => void;
  onDone: () => void;
}

/** What limits a list of classes, each with the way to its picker. */
export function FilterPage({ filters, onClear, onDone }: Props) {
  return (
    <FormScreen
      title={strings('vdl.booking.filter_title')}
      height={64}
      background={brand.colors.page_background}
      footer={
        <View style={styles.buttons}>
          <GradientButton
            size="medium"
            colorPreset="secondary"
            text={strings('vdl.booking.clear_filter_button')}
            onPress={onClear}
            style={styles.button}
          />
          <GradientButton size="medium" text={strings('done')} onPress={onDone} style={styles.button} />
        </View>
      }
    >
      <Card padded={false}>
        {filters.map(({ title, icon, summary, lines = 1, open }, index) => (
          <ListRow
            key={title}
            icon={icon}
            title={title}
            subtitle={summary}
            subtitleLines={lines}
            onPress={open}
            divider={index < filters.length - 1}
          />
        ))}
      </Card>
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1, minWidth: 0 },
});
