/*
 * Draws a back button that runs the caller's `onPress` or, without one, goes back in the navigator
 * around it.
 */
import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { strings } from '@/i18n/strings';
import { IconButton } from '../buttons/IconButton';

interface Props {
  color: string;
  /** In place of going back in the screen's navigator. */
  onPress?: () => void;
  onPlate?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function BackButton({ color, onPress, onPlate, style }: Props) {
  // Undefined outside a navigator's screen; a press then does nothing, as when there is nothing to
  // go back to.
  const navigation = use(NavigationContext);
  const goBack = () => {
    if (navigation?.canGoBack()) navigation.goBack();
  };
  return (
    <IconButton
      label={strings('kit.back')}
      icon="back_icon"
      size={28}
      color={color}
      pressedOpacity={1}
      onPlate={onPlate}
      onPress={onPress ?? goBack}
      style={style}
    />
  );
}
