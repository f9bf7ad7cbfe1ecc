import { View } from 'react-native';
import { style } from '@/config/style';

export const Blank = () => <View style={{ flex: 1, backgroundColor: style.colors.white }} />;
