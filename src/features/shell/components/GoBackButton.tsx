import { useNavigation } from '@react-navigation/native';
import { useIsTabStart } from '@/features/common/useIsTabStart';
import { strings } from '@/i18n/strings';
import { GradientButton } from '@/ui/buttons/GradientButton';

/** Draws nothing on the first screen of a bottom tab, where the tab bar is the way out. */
export function GoBackButton() {
  const navigation = useNavigation();
  if (useIsTabStart() || !navigation.canGoBack()) return null;
  return (
    <GradientButton
      size="medium"
      colorPreset="secondary"
      text={strings('shell.go_back')}
      onPress={() => navigation.goBack()}
    />
  );
}
