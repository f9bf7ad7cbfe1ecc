/*
 * Decides whether an action may run for this member. Membership has three states: known as active,
 * known as inactive, and undefined while it is not known. `gated` wraps an action accordingly, and
 * in the unknown state it loads the gym record first. The caller must also render `notice`, or a
 * blocked press shows nothing.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FENDRA } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import { pageOnTop } from '@/navigation/AppNavigation';
import { showFailure } from '@/store/dialogs';
import { loadFendraUser } from '@/store/gym/actions';
import { isActiveMember, selectHasActiveMembership } from '@/store/gym/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { Text } from '@/ui/text/Text';

/** In Fendra's edition only active members take part: for the others a `gated` action opens the `notice`. */
export function useMembershipGate() {
  const dispatch = useAppDispatch();
  // Outside this edition the value is true, so `gated` hands every action back unchanged.
  const isActive = useAppSelector((state) => !isWL(FENDRA) || selectHasActiveMembership(state));
  const [open, setOpen] = useState(false);
  const close = () => setOpen(false);

  const { run: decide } = useSubmit(async (action: () => void) => {
    // Taken before the wait, so that afterwards it can be told whether the same page is still on
    // top. If the member has moved on, neither the action nor the notice follows.
    const { isOnTop } = pageOnTop();
    const record = await dispatch(loadFendraUser());
    if (!record) showFailure();
    else if (isOnTop()) isActiveMember(record) ? action() : setOpen(true);
  });
  function gated(action: () => void): () => void {
    if (isActive) return action;
    return () => (isActive === undefined ? void decide(action) : setOpen(true));
  }

  // Rendered only once the store says inactive, so an `open` set by `decide` has no visible effect
  // before that.
  const notice =
    isActive === false ? (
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
