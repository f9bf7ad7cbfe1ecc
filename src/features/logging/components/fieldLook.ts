import { StyleSheet } from 'react-native';
import { brand } from '@/config/style';

/** The grounds of the logging screens' fields. */
export const fieldLook = StyleSheet.create({
  row: { ...brand.styles.field, minHeight: 52 },
  comment: brand.styles.field,
});
