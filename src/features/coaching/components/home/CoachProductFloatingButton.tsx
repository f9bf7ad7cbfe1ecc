/*
 * Offers the one action an application is waiting for, at the bottom of the page. Payment comes up
 * for an accepted one, removal for a denied one, and nothing for any other status.
 */
import { StyleSheet } from 'react-native';
import type { ActiveProgramRecord } from '@/api/coaching/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { useAppDispatch } from '@/store/hooks';
import { OutlineButton } from '@/ui/buttons/OutlineButton';
import { FloatingButtons } from '@/ui/layout/FloatingButtons';
import { leaveProgram } from '../../leaveProgram';
import { PayButton } from '../PayButton';

/** Pays for an accepted application, or takes a denied one away. */
export function CoachProductFloatingButton({ program }: { program: ActiveProgramRecord }) {
  const { status, payment_link } = program;
  const dispatch = useAppDispatch();
  // An accepted application without a payment link falls through to the next check and shows
  // nothing.
  if (status === 'accepted' && payment_link) return <PayButton program={program} />;
  if (status !== 'denied') return null;
  // The removal goes through leaveProgram, which also gets the text for its cancel button.
  return (
    <FloatingButtons>
      <OutlineButton
        size="large"
        color={brand.colors.error}
        text={strings('home.active_program.remove_application')}
        style={styles.button}
        onPress={() => void dispatch(leaveProgram(program, strings('home.active_program.cancel_button')))}
      />
    </FloatingButtons>
  );
}

const styles = StyleSheet.create({ button: { flex: 1 } });
