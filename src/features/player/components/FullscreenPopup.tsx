import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MARVO } from '@/config/brands';
import { isWL } from '@/config/isWL';
import { style as brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { useDialogKeys } from '@/platform/useDialogKeys';
import { getFullScreenPopupShown, saveFullscreenPopupShown } from '@/store/training/remembered';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { Card } from '@/ui/layout/Card';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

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
      <Card style={styles.card}>
        <View style={styles.disc}>
          <Picture name="fullscreen" size={32} color={brand.colors.primary} />
        </View>
        <Text role="heading" variant="h3" align="center">
          {title}
        </Text>
        <Text variant="large_body" align="center" color={brand.colors.light_text}>
          {strings('workout.fullscreen_popup_text')}
        </Text>
        <GradientButton size="large" colorPreset="primary" text={strings('ok')} onPress={dismiss} />
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  scrim: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    padding: 24,
    backgroundColor: brand.colors.overlay.scrim,
  },
  card: { gap: 14, padding: 24 },
  disc: { alignSelf: 'center', padding: 18, borderRadius: 34, backgroundColor: brand.colors.tint },
});
