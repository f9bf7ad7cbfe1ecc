import { useNavigation, useNavigationState, useRoute } from '@react-navigation/native';
import { strings } from '@/i18n/strings';
import { GradientButton } from '@/ui/buttons/GradientButton';

/** Whether this is the first screen of a bottom tab. */
export function useIsTabStart(): boolean {
  const navigation = useNavigation();
  const { key } = useRoute();
  const isFirst = useNavigationState((state) => state.routes[0]?.key === key);
  return isFirst && navigation.getParent()?.getState().type === 'tab';
}

/** Draws nothing on the first screen of a bottom tab, where the tab bar is the way out. */
export function GoBackButton({ quiet }: { quiet?: boolean }) {
  const navigation = useNavigation();
  if (useIsTabStart() || !navigation.canGoBack()) return null;
  return (
    <GradientButton
      size="medium"
      colorPreset={quiet ? 'secondary' : 'primary'}
      text={strings('shell.go_back')}
      onPress={() => navigation.goBack()}
    />
  );
}
