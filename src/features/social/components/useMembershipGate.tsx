import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FENDRA } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { strings } from '@/i18n/strings';
import { selectHasActiveMembership } from '@/store/gym/selectors';
import { useAppSelector } from '@/store/hooks';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { Text } from '@/ui/text/Text';

/** In Fendra's edition only active members take part: for the others a `gated` action opens the `notice`. */
export function useMembershipGate() {
  const isShutOut = useAppSelector((state) => isWL(FENDRA) && !selectHasActiveMembership(state));
  const [open, setOpen] = useState(false);
  const close = () => setOpen(false);

  const gated = (action: () => void) => (isShutOut ? () => setOpen(true) : action);

  const notice = isShutOut ? (
    <BottomSheet visible={open} onClose={close} title={strings('function_not_available')}>
      <View style={styles.notice}>
        <Text align="center">{strings('no_active_membership')}</Text>
        <GradientButton text={strings('ok')} size="medium" colorPreset="secondary" onPress={close} />
      </View>
    </BottomSheet>
  ) : null;

  return { gated, notice };
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: 24, paddingHorizontal: 24, paddingBottom: 24 },
});
