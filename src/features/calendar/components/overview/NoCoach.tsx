/*
 * Decides whether an otherwise empty overview invites the member to the store, and draws that
 * invitation. It combines the program list in the store with what `useChallenges` knows, and
 * renders nothing as long as there is, or may still be, something to show. The variant and the
 * edition then settle the text, the picture and the button.
 */
import { StyleSheet, View } from 'react-native';
import { config } from '@/config/config';
import { OSTAVO, TELMARK, VOLLARO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { openStore } from '@/navigation/openStore';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { hasFailed } from '@/store/busy';
import { useAppSelector } from '@/store/hooks';
import { hubPageLoading } from '@/store/workouts/hub/actions';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { useChallenges } from './useChallenges';

/** Points a member who has neither a challenge nor a program to the store, where the edition has one. */
export function NoCoach({ variant }: { variant: 'whiteLabel' | 'fendra' }) {
  // A failed load counts as a possible program, since an empty list then proves nothing.
  const mayHaveProgram = useAppSelector(
    (state) => state.home.programs.length > 0 || hasFailed(state, hubPageLoading.programs),
  );
  const { favourites, awaited, missing, expected } = useChallenges();
  // An expected count of 3 keeps this hidden while the favourites are awaited; a count of 0 or an
  // unknown one lets it show at once.
  if (mayHaveProgram || favourites.length > 0 || missing || (awaited && expected)) return null;

  const fendra = variant === 'fendra';
  // The edition checks only matter outside `fendra`, which has the button in any case.
  const hasStore = fendra || !(isWL(OSTAVO) || isWL(TELMARK) || isWL(VOLLARO));
  const goToStore = () => (fendra ? openStore() : ReactNavigationActions.shop({ id: config.shopId }));
  return (
    <View style={styles.block}>
      {fendra ? null : <Picture name="coach_placeholder" size={100} />}
      <Text align="center" color={brand.colors.light_text} style={styles.text}>
        {strings(!fendra && isWL(TELMARK) ? 'home.no_coach_no_store' : 'home.no_coach')}
      </Text>
      {hasStore ? (
        <GradientButton text={strings('shop.goto_shop')} size="medium" colorPreset="primary" onPress={goToStore} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 12, padding: 20 },
  text: { maxWidth: 320, lineHeight: 20 },
});
