import { ScrollView, StyleSheet } from 'react-native';
import { strings } from '@/i18n/strings';
import { joinTexts } from '@/lib/text';
import type { ScreenProps } from '@/navigation/types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadCoach } from '@/store/shop/products/actions';
import { TopBar } from '@/ui/bars/TopBar';
import { Avatar } from '@/ui/images/Avatar';
import { Screen } from '@/ui/layout/Screen';
import { LoadingState } from '@/ui/lists/LoadStates';
import { useLoad } from '@/ui/lists/useLoad';
import { Text } from '@/ui/text/Text';

/** Who a coach of the store is. */
export function CoachScene({ route }: ScreenProps<'coach'>) {
  const { coach: given } = route.params;
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector(({ auth }) => auth.isLoggedIn);
  const isKnown = !!given.description || !isLoggedIn;
  const { result, loading } = useLoad(isKnown ? null : () => dispatch(loadCoach(given.id)), given.id);
  const { user, description } = result ?? given;
  const name = joinTexts([user.firstname, user.lastname], ' ');
  return (
    <Screen>
      <TopBar title={name} />
      <ScrollView contentContainerStyle={styles.page}>
        <Avatar uri={user.image} name={name} size={120} />
        {loading ? (
          <LoadingState compact />
        ) : (
          <Text style={styles.presentation}>{description || strings('shop.coach_scene.no_description', { name })}</Text>
        )}
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 20, paddingHorizontal: 20, paddingVertical: 16 },
  presentation: { alignSelf: 'stretch', lineHeight: 21 },
});
