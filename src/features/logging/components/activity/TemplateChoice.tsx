/*
 * Pairs a checkbox for saving a workout as a template with an info button that explains the option
 * in a message. The ticked state belongs to the caller, who learns of a change through onChange.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { showMessage } from '@/store/dialogs';
import { IconButton } from '@/ui/buttons/IconButton';
import { Checkbox } from '@/ui/fields/Checkbox';

/**
 * An undefined checked counts as not ticked; the !! turns it into a plain false for Checkbox.
 */
export function TemplateChoice({ checked, onChange }: { checked?: boolean; onChange: (checked: boolean) => void }) {
  // Shared by the checkbox, the info button's label and the message's title, so that the three
  // agree.
  const label = strings('log_activity.save_as_template');
  return (
    <View style={styles.row}>
      <Checkbox label={label} checked={!!checked} onChange={onChange} style={styles.box} />
      <IconButton
        icon="info_button"
        label={strings('logging.about', { name: label })}
        size={22}
        color={brand.colors.light_text}
        onPress={() => showMessage(label, strings('log_activity.save_as_favorite_explanation'))}
        style={styles.info}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  box: { flex: 1 },
  // So that the icon, and not its touch area, ends where the fields do.
  info: { marginRight: -11 },
});
