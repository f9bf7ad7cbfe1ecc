import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { Touchable } from '../buttons/Touchable';
import { Icon, type IconSource } from '../images/Icon';
import { Text } from '../text/Text';

interface Heading {
  icon: IconSource;
  label: string;
}

function RowHeading({ icon, label }: Heading) {
  return (
    <>
      <Icon icon={icon} size={20} color={brand.colors.primary} />
      <Text variant="subTitle" style={styles.label}>
        {label}
      </Text>
    </>
  );
}

interface Props extends Heading {
  value?: string;
  /** What the row says without a value; "Not set" unless given. */
  unset?: string;
  /** Leads to a screen of its own, and so shows an arrow and no value. */
  opens?: boolean;
  /** One of a list. It looks like a form's other choices, with an arrow behind it. */
  chosen?: boolean;
  onPress: () => void;
}

/** A labelled value that is changed in a popup. */
export function ValueRow({ icon, label, value, unset = strings('not_set'), opens, chosen, onPress }: Props) {
  const shown = value ?? unset;
  return (
    <Touchable label={opens ? label : `${label}, ${shown}`} onPress={onPress} style={styles.row}>
      <RowHeading icon={icon} label={label} />
      {opens ? (
        <Icon icon="arrow_right" size={20} />
      ) : (
        <Text variant={value && !chosen ? 'h5' : 'body'} color={value ? undefined : brand.colors.light_text}>
          {shown}
        </Text>
      )}
      {chosen ? <Icon icon="grey_down_arrow" size={18} /> : null}
    </Touchable>
  );
}

/** The same row around controls of its own. */
export function ControlRow({ children, ...heading }: Heading & { children: ReactNode }) {
  return (
    <View style={[styles.row, styles.aroundControls]}>
      <RowHeading {...heading} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    ...brand.styles.field,
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 16,
    paddingVertical: 4,
  },
  aroundControls: { paddingRight: 8 },
  label: { flex: 1 },
});
