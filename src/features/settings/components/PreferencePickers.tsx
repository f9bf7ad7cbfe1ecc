/*
 * Draws one picker for each shown value of a settings form. The form says which fields there are
 * and in what order, and preferenceFields says how each is titled and what can be chosen. A choice
 * goes straight back through the form's own field handler, so nothing is held here and saving is
 * left to the form's owner.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { FormInput } from '@/ui/fields/FormInput';
import type { FormValues } from '@/ui/form/rules';
import type { Form } from '@/ui/form/useForm';
import { Text } from '@/ui/text/Text';
import { type PreferenceField, type PreferenceName, preferenceFields } from '../preferenceFields';

/**
 * Name is inferred from the form alone. NoInfer makes a hidden name that the form lacks a type
 * error.
 */
interface Props<Name extends PreferenceName> {
  form: Pick<Form<Record<Name, FormValues[string]>>, 'values' | 'field'>;
  /** These stay in the form, and are sent as they are. */
  hidden?: readonly NoInfer<Name>[];
}

/** A picker for each value of a form. */
export function PreferencePickers<Name extends PreferenceName>({ form, hidden = [] }: Props<Name>) {
  const names = (Object.keys(form.values) as Name[]).filter((name) => !hidden.includes(name));
  const pickers = names.map((name) => {
    // The wider type is needed because some entries have no description, and their exact types
    // would not let it be read. The choices hold texts, so the form's value is turned into one
    // below: true becomes 'true' and matches that choice.
    const { title, description, choices }: PreferenceField = preferenceFields[name];
    return (
      <View key={name} style={description && styles.explained}>
        {description ? (
          <View style={styles.texts}>
            <Text role="heading" variant="header">
              {strings(title)}
            </Text>
            <Text color={brand.colors.light_text}>{strings(description)}</Text>
          </View>
        ) : null}
        <FormInput
          mode="picker"
          placeholder={strings(title)}
          value={String(form.values[name])}
          pickerValues={choices.map(([value, text]) => ({ id: value, value, title: strings(text) }))}
          inputFieldStyle={styles.field}
          onChangeText={form.field(name).onChangeText}
        />
      </View>
    );
  });
  return <View style={styles.pickers}>{pickers}</View>;
}

const styles = StyleSheet.create({
  pickers: { gap: 8 },
  explained: { gap: 12, marginBottom: 16 },
  texts: { gap: 4 },
  field: { minHeight: 48 },
});
