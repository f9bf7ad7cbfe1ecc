/*
 * Builds a picture out of parts, one chosen per category, then captures the drawn view as an image
 * and uploads it. Choices live in local state, which starts from the stored avatar, and pass
 * through `completeAvatar` on every render; the completed result is both what is drawn and what is
 * stored. Saving keeps a fixed order of capture, upload, store and close, so a failed capture or
 * upload leaves the page open with the choices intact.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import { useCloseRoute } from '@/navigation/useCloseRoute';
import { showAlert } from '@/platform/alert';
import { captureView } from '@/platform/capture';
import { reportError } from '@/platform/reports';
import { tellDisconnected } from '@/store/dialogs';
import { getAvatarParts } from '@/store/gamification/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { uploadProfilePicture } from '@/store/user/account';
import { BackButton } from '@/ui/bars/BackButton';
import { PLATE_MARGIN, plate } from '@/ui/buttons/IconButton';
import { Touchable } from '@/ui/buttons/Touchable';
import { BusyCover } from '@/ui/feedback/BusyCover';
import { Screen } from '@/ui/layout/Screen';
import { useLoad } from '@/ui/lists/useLoad';
import { ScalingText } from '@/ui/text/ScalingText';
import {
  type Avatar,
  type Category,
  categories,
  completeAvatar,
  loadAvatar,
  noAvatar,
  storeAvatar,
} from '../live/avatar';
import { AvatarPicture } from '../live/components/avatar/AvatarPicture';
import { CategoryStrip } from '../live/components/avatar/CategoryStrip';
import { PartGrid } from '../live/components/avatar/PartGrid';

const tellFailure = tellDisconnected('home.errors.upload_profile_picture');

/** Puts a drawn picture of the member together, for their profile. */
export function AvatarScene() {
  const dispatch = useAppDispatch();
  const close = useCloseRoute();
  const insets = useSafeAreaInsets();
  const parts = useAppSelector((state) => state.home.avatarParts);
  const { loading, failed, onRefresh } = useLoad(() => dispatch(getAvatarParts()));
  const [chosen, setChosen] = useState<Avatar>(noAvatar);
  const [isChanged, setIsChanged] = useState(false);
  const [category, setCategory] = useState<Category>(categories[0]);
  const square = useRef<View>(null);
  // Derived on each render rather than kept in state, so it follows both a new choice and parts
  // that arrive after the first render.
  const avatar = completeAvatar(chosen, parts);

  useEffect(() => {
    // The stored avatar may arrive after the member has already picked a part. The comparison is
    // by identity: `choose` always makes a new object, so a choice made first is kept and the late
    // answer dropped.
    const take = (stored: Avatar) => setChosen((held) => (held === noAvatar ? stored : held));
    loadAvatar().then(take, () => {});
  }, []);

  const choose = (part: string) => {
    // Spreads `chosen`, not `avatar`, so what `completeAvatar` adds is never recorded as the
    // member's own choice.
    setChosen({ ...chosen, [category.name]: part });
    setIsChanged(true);
  };
  const save = useSubmit(async () => {
    // A failed capture is reported and told here, and the handler returns undefined, which the
    // check on `picture` below turns into an early end.
    const picture = await captureView(square).catch((error) => {
      reportError('An avatar could not be captured', error);
      tellFailure();
    });
    if (!picture || !(await dispatch(uploadProfilePicture(picture)))) return;
    // The upload has succeeded by now, so a failure to store the parts is swallowed and the page
    // still closes.
    await storeAvatar(avatar).catch(() => {});
    close();
  });
  const leave = () => {
    // Only a choice sets `isChanged`; loading the stored avatar does not, so looking around and
    // going back asks nothing. When asked, cancel stays here, no closes without saving, and yes
    // runs the same save as the button.
    if (!isChanged) return close();
    showAlert(strings('home.profile.avatar.save_question'), '', [
      { text: strings('cancel'), style: 'cancel' },
      { text: strings('no'), onPress: () => close() },
      { text: strings('yes'), onPress: () => void save.run() },
    ]);
  };

  return (
    <Screen edges={[]}>
      <AvatarPicture avatar={avatar} square={square} />
      <View style={[styles.bar, { top: insets.top }]}>
        <BackButton color={brand.colors.white} onPlate onPress={leave} />
        <Touchable label={strings('save')} onPress={save.run} hitSlop={4} style={styles.save}>
          <ScalingText variant="header" color={brand.colors.white}>
            {strings('save')}
          </ScalingText>
        </Touchable>
      </View>
      <CategoryStrip value={category} onChange={setCategory} />
      <PartGrid
        category={category}
        parts={parts[category.list] ?? []}
        onChoose={choose}
        loading={loading}
        failed={failed}
        onRefresh={onRefresh}
      />
      {save.busy ? <BusyCover title={strings('saving')} /> : null}
    </Screen>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    right: 0,
    left: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 8,
    paddingLeft: PLATE_MARGIN,
    paddingRight: 16,
  },
  save: {
    height: plate.height,
    minWidth: 100,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: plate.borderRadius,
    backgroundColor: plate.backgroundColor,
  },
});
