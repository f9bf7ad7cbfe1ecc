import { StyleSheet } from 'react-native';
import { FENDRA } from '@/config/brands';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';

const borderRadius = isWL(FENDRA) ? 10 : 16;
const fendraFrame = { borderWidth: 1, borderColor: '#A2B1C8', backgroundColor: '#F7F8F9' };

/** The grounds of the logging screens' fields. */
export const fieldLook = StyleSheet.create(
  isWL(FENDRA)
    ? { row: { ...fendraFrame, minHeight: 48, borderRadius }, comment: { ...fendraFrame, borderRadius } }
    : {
        row: { minHeight: 52, borderRadius, backgroundColor: brand.colors.page_background },
        comment: { borderRadius, borderWidth: 1, borderColor: '#ccc', backgroundColor: 'white' },
      },
);
