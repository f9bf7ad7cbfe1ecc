import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { Picture } from '@/ui/Picture';

/** Stands in the place of a button whose work is done. Screen readers say the label at once. */
export const DoneMark = ({ label }: { label: string }) => (
  <View accessible role="status" aria-live="polite" aria-label={label} style={styles.disc}>
    <Picture name="checkmark" size={36} color={brand.colors.white} />
  </View>
);

const styles = StyleSheet.create({
  disc: {
    width: 50,
    height: 50,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    backgroundColor: brand.colors.green,
  },
});
