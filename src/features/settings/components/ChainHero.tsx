/*
 * Heads the chain's settings with a logotype band, a close button, the member's picture and a
 * button for changing it. User, streak and upload state come from the store, while closing is left
 * to the parent. Changing the picture dispatches an action that opens the image picker, and its
 * callback starts the upload or shows the error.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { displayName } from '@/features/common/displayName';
import { StreakAvatar } from '@/features/gamification/components/StreakAvatar';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { isBusy } from '@/store/busy';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { uploadingProfilePicture } from '@/store/user/account';
import { selectUser } from '@/store/user/selectors';
import { IconButton } from '@/ui/buttons/IconButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { Touchable } from '@/ui/buttons/Touchable';
import { Picture } from '@/ui/Picture';
import { changeProfilePicture } from '../actions';

/** The chain's logotype, with the member's picture over its lower edge. */
export function ChainHero({ onClose }: { onClose: () => void }) {
  const dispatch = useAppDispatch();
  const user = useAppSelector(selectUser);
  // Read from the store and not from local state, so the button also shows an upload that was
  // under way before this was mounted.
  const uploading = useAppSelector((state) => isBusy(state, uploadingProfilePicture));
  // The streak may be missing from the store. The avatar then gets `undefined`, and its touch area
  // still opens the streaks.
  const streak = useAppSelector((state) => state.home.zezoMainStreak?.streak);
  const { white, dark_background, linkText } = brand.colors;

  return (
    <View>
      <View style={[styles.band, { backgroundColor: dark_background }]}>
        <Picture name="logotype" width={150} height={44} color={white} />
        <IconButton label={strings('kit.close')} icon="close" color={white} onPress={onClose} style={styles.close} />
      </View>
      <View style={styles.row}>
        <Touchable
          label={strings('gamification.streak')}
          onPress={() => ReactNavigationActions.streaks({ presentation: 'modal' })}
        >
          <StreakAvatar uri={user.image} name={displayName(user)} size={122} streak={streak} />
        </Touchable>
        <TextButton
          text={strings('home.settings.edit_profile_image')}
          color={linkText}
          showArrow={false}
          style={styles.change}
          busy={uploading}
          onPress={() => dispatch(changeProfilePicture())}
        />
      </View>
    </View>
  );
}

/**
 * The close button is positioned absolutely, so it takes no room and the logotype stays centred.
 * The row is pulled up by 62 and the picture is 122 high, which puts about half of it over the
 * band. A new picture size needs a new margin.
 */
const styles = StyleSheet.create({
  band: { height: 143, alignItems: 'center', paddingTop: 24 },
  close: { position: 'absolute', top: 6, left: 6 },
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    // The streak's badge reaches into it.
    gap: 28,
    marginTop: -62,
    marginBottom: 8,
    paddingHorizontal: 16,
  },
  change: { flexShrink: 1, minHeight: 44 },
});
