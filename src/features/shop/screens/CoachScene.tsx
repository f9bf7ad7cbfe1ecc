/*
 * Shows a coach's portrait, name and presentation. The coach in the route is enough for a first
 * picture, and the full record is loaded only if that one has no description and the member is
 * logged in. Once loaded, the record replaces the given one. The spinner and the retry appear only
 * while there is no presentation to show.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { joinTexts } from '@/lib/text';
import type { ScreenProps } from '@/navigation/types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadCoach } from '@/store/shop/products/actions';
import { Avatar } from '@/ui/images/Avatar';
import { DetailPage } from '@/ui/layout/DetailPage';
import { CardSection } from '@/ui/layout/Section';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { useLoad } from '@/ui/lists/useLoad';
import { Text } from '@/ui/text/Text';

const { white } = brand.colors;

/** Who a coach of the store is. */
export function CoachScene({ route }: ScreenProps<'coach'>) {
  const { coach: given } = route.params;
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector(({ auth }) => auth.isLoggedIn);
  // An undefined id stands for "nothing to load" and turns the loader below into null. An empty
  // description counts as missing, so it does lead to a load.
  const id = given.description || !isLoggedIn ? undefined : given.id;
  const { result, loading, failed, gone, onRefresh } = useLoad(
    id === undefined ? null : () => dispatch(loadCoach(id)),
    id,
  );
  // Name, picture and description are taken from the same record, either the loaded one or the
  // given one.
  const { user, description } = result ?? given;
  // The last resort is the text on the given user, which also serves when the loaded record has no
  // description.
  const presentation = description || given.user.description;
  const name = joinTexts([user.firstname, user.lastname], ' ');
  // A text at hand outranks both loading and failure. With none after a finished load, or when
  // logged out, the page says that this coach has no description.
  return (
    <DetailPage
      title={name}
      picture="ptOnline_background"
      isPictureBehind
      headerHeight={270}
      header={
        <View style={styles.header}>
          <Avatar uri={user.image} name={name} size={160} style={styles.portrait} />
          <Text role="heading" variant="h1" onPicture align="center" numberOfLines={2}>
            {name}
          </Text>
          <Text variant="smallLabel" onPicture style={styles.caption}>
            {strings('shop.coach')}
          </Text>
        </View>
      }
    >
      <CardSection>
        {loading && !presentation ? (
          <LoadingState compact />
        ) : failed && !presentation ? (
          <FailedState compact gone={gone} onRetry={onRefresh} />
        ) : (
          <Text variant="large_body" style={styles.presentation}>
            {presentation || strings('shop.coach_scene.no_description', { name })}
          </Text>
        )}
      </CardSection>
    </DetailPage>
  );
}

/**
 * The header holds nothing to press, so it lets all touches through to what lies behind.
 */
const styles = StyleSheet.create({
  header: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 4,
    padding: 16,
    pointerEvents: 'none',
  },
  portrait: { marginBottom: 8, borderWidth: 4, borderColor: white },
  caption: { textTransform: 'uppercase', letterSpacing: 0.8 },
  presentation: { lineHeight: 25 },
});
