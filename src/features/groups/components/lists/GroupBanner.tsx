import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { Picture } from '@/ui/Picture';

/** The picture behind the ways to other members' groups. It covers its parent. */
export function GroupBanner() {
  return (
    <>
      <Picture name="group_background" fill />
      <LinearGradient colors={[brand.groupBanner.tint, brand.groupBanner.tint]} style={StyleSheet.absoluteFill} />
    </>
  );
}
