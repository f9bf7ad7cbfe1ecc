/*
 * Draws a banner that tells which audience the member has chosen for training, with a way to the
 * privacy settings and a cross to close it. Whether it shows depends on the store's list of
 * challenge ids, and the cross dispatches registerPrivacyDone with the id of this one. The
 * component keeps no state of its own.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { registerPrivacyDone } from '@/store/user/actions';
import { selectUser } from '@/store/user/selectors';
import { IconButton } from '@/ui/buttons/IconButton';
import { Touchable } from '@/ui/buttons/Touchable';
import { Text } from '@/ui/text/Text';
import { TextWithBold } from '@/ui/text/TextWithBold';

/**
 * The keys are the values of `show_training` that have a text of their own. A new audience needs
 * an entry here, or it reads as 'none'.
 */
const audiences = {
  none: 'challenges.seen_by_none',
  friends: 'challenges.seen_by_friends',
  all: 'challenges.seen_by_all',
} as const;

/**
 * Takes anything, since String turns a missing value into 'undefined' or 'null', and neither is a
 * key.
 */
const isAudience = (value: unknown): value is keyof typeof audiences => String(value) in audiences;

/** Says who sees the member's training, until the member closes it for this challenge. */
export function ConsentBanner({ challengeId }: { challengeId: number }) {
  const dispatch = useAppDispatch();
  const isClosed = useAppSelector((state) => state.home.challengeConsent.includes(challengeId));
  const { show_training: chosen } = useAppSelector(selectUser).preferences;
  // Stands below the selectors because hooks must run in the same order on every render, closed or
  // not.
  if (isClosed) return null;

  const info = strings(audiences[isAudience(chosen) ? chosen : 'none']);
  // Kept apart because the second is underlined. Nothing is put between them, in the label or on
  // the screen, so a space has to come from the texts. The label also drops the bold tags of
  // `info`, which would otherwise be read aloud.
  const [option, settings] = [strings('consent.optionText'), strings('home.account.privacy_button')];
  return (
    <View style={styles.banner}>
      <Touchable
        label={`${info.replace(/<.?b>/g, '')}. ${option}${settings}`}
        onPress={() => ReactNavigationActions.privacySettings()}
        style={styles.texts}
      >
        <TextWithBold variant="group" text={info} />
        <Text variant="group">
          {option}
          <Text variant="group" style={styles.link}>
            {settings}
          </Text>
        </Text>
      </Touchable>
      <IconButton
        label={strings('kit.close')}
        icon="cross"
        size={16}
        onPress={() => dispatch(registerPrivacyDone(challengeId))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 16,
    backgroundColor: brand.colors.page_background,
  },
  texts: { flex: 1, gap: 2, paddingVertical: 10 },
  link: { textDecorationLine: 'underline' },
});
