/*
 * Shows a dialog about the video mode until the member has dismissed it once. On mount it reads a
 * stored flag, which decides whether the dialog opens. The button and the dialog's own closing
 * both go through the same dismissal, which writes that flag.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MARVO } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { getFullScreenPopupShown, saveFullscreenPopupShown } from '@/store/logging/remembered';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { MessageDialog } from '@/ui/feedback/MessageDialog';
import { Picture } from '@/ui/Picture';

/** Points out the video mode, once per installation. */
export function FullscreenPopup() {
  // Starts hidden, so nothing flashes up while the flag is being read.
  const [shown, setShown] = useState(false);
  const dismiss = () => {
    setShown(false);
    // Recorded on dismissal, not on display: a popup that was not dismissed comes again at the
    // next mount.
    saveFullscreenPopupShown();
  };
  useEffect(() => {
    // The flag is compared as text, so a missing value counts as not yet shown. The MARVO edition
    // skips the read and stays without the popup.
    if (!isWL(MARVO)) void getFullScreenPopupShown().then((flag) => setShown(flag !== 'true'));
  }, []);

  if (!shown) return null;
  return (
    <MessageDialog
      picture={
        <View style={styles.disc}>
          <Picture name="fullscreen" size={32} color={brand.colors.primary} />
        </View>
      }
      title={strings('workout.fullscreen_popup_title')}
      text={strings('workout.fullscreen_popup_text')}
      onClose={dismiss}
    >
      <GradientButton size="large" colorPreset="primary" text={strings('ok')} onPress={dismiss} />
    </MessageDialog>
  );
}

const styles = StyleSheet.create({
  disc: { padding: 18, borderRadius: 34, backgroundColor: brand.colors.tint },
});
