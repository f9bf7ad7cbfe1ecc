/*
 * Fills the space it is given with plain white.
 */
import { View } from 'react-native';
import { brand } from '@/config/style';

export const Blank = () => <View style={{ flex: 1, backgroundColor: brand.colors.white }} />;
