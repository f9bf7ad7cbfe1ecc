import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MARVO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { useDialogKeys } from '@/platform/useDialogKeys';
import { getFullScreenPopupShown, saveFullscreenPopupShown } from '@/store/logging/remembered';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { MessageCard } from '@/ui/feedback/MessageCard';
import { Picture } from '@/ui/Picture';

/** Points out the video mode, once per installation. */
export function FullscreenPopup() {
  const [shown, setShown] = useState(false);
  const dialog = useRef<View>(null);
  const dismiss = () => {
    setShown(false);
    saveFullscreenPopupShown();
  };
  useDialogKeys(dialog, shown, dismiss);
  useEffect(() => {
    if (!isWL(MARVO)) void getFullScreenPopupShown().then((flag) => setShown(flag !== 'true'));
  }, []);

  if (!shown) return null;
  const title = strings('workout.fullscreen_popup_title');
  return (
    <View ref={dialog} role="dialog" aria-modal aria-label={title} style={styles.scrim}>
      <MessageCard
        picture={
          <View style={styles.disc}>
            <Picture name="fullscreen" size={32} color={brand.colors.primary} />
          </View>
        }
        title={title}
        text={strings('workout.fullscreen_popup_text')}
      >
        <GradientButton size="large" colorPreset="primary" text={strings('ok')} onPress={dismiss} />
      </MessageCard>
    </View>
  );
}

const styles = StyleSheet.create({
  scrim: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: brand.colors.overlay.scrim,
  },
  disc: { padding: 18, borderRadius: 34, backgroundColor: brand.colors.tint },
});
