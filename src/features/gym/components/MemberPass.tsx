/*
 * Shows the member's passcode as a QR code, with the membership's number and status below it and
 * an explanation of its use. The passcode and its loading state come from the caller, while the
 * membership and the country are read from the store. The three parts do not wait for each other.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getUserLanguage } from '@/config/locale';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/user/selectors';
import { QrCode } from '@/ui/images/QrCode';
import { Card } from '@/ui/layout/Card';
import { FailedState, LoadingState } from '@/ui/lists/LoadStates';
import { Text } from '@/ui/text/Text';

/**
 * The widest the code is drawn, however large the screen.
 */
const LARGEST = 300;

/** A membership that rests for a while counts as active here. */
const ACTIVE = ['ACTIVE', 'TEMPORARY INACTIVE'];

function Membership() {
  const { id, personTypeAndStatus } = useAppSelector((state) => state.fendraPersistent.fendraUser);
  // Without a membership number the whole block is left out, the status too.
  if (!id) return null;
  // A missing status becomes an empty text, which is not in the list, and so reads as ended.
  const isActive = ACTIVE.includes(personTypeAndStatus?.personStatus ?? '');
  const status = strings(isActive ? 'home.active_program.active' : 'home.active_program.ended');
  return (
    <View style={styles.membership}>
      <Text align="center">{`${strings('vdl.member.membership_number_title')}: ${id}`}</Text>
      <Text align="center">{`${strings('vdl.member.membership_status')}: ${status}`}</Text>
    </View>
  );
}

function Explanation() {
  // Doors in Sweden have readers. In Swedish, only the general text has been written.
  const hasReader = useAppSelector((state) => selectUser(state).country === 'SE') && getUserLanguage() !== 'sv';
  // With SE as country, a member who uses the app in English gets the check-in text, and one who
  // uses it in Swedish the general text. In another country it is the general text in each
  // language.
  const kind = hasReader ? 'entry_description_checkin' : 'entry_description';
  return (
    <Card style={styles.explanation}>
      <Text role="heading" variant="h3">
        {strings(`gym.${kind}_header`)}
      </Text>
      <Text color={brand.colors.light_text} style={styles.text}>
        {strings(`gym.${kind}_text`)}
      </Text>
    </Card>
  );
}

interface Props {
  /**
   * Undefined as long as there is no code; without a failure, that shows the loading state.
   */
  passcode: string | undefined;
  /**
   * A failure does not hide a passcode that is at hand: both are then shown.
   */
  failed: boolean;
  retry: () => void;
}

/** The member's own code, for a reader or the staff to scan. */
export function MemberPass({ passcode, failed, retry }: Props) {
  const { width } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  // A width of 390 gives a code of 294, and one of 430 would give 334 but is held to 300. The box
  // around it takes the same size as its least height, so the card does not grow when the code
  // replaces the loading state.
  const size = Math.min(LARGEST, width - 96);
  return (
    <ScrollView tabIndex={0} contentContainerStyle={[styles.page, { paddingBottom: 16 + bottom }]}>
      <Card style={styles.card}>
        <View style={[styles.code, { minHeight: size }]}>
          {failed ? <FailedState onRetry={retry} /> : null}
          {passcode ? <QrCode text={passcode} label={strings('gym.entry_description_header')} size={size} /> : null}
          {failed || passcode ? null : <LoadingState />}
        </View>
        <Membership />
      </Card>
      <Explanation />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { gap: 12, padding: 16 },
  card: { gap: 16 },
  code: { alignItems: 'center', justifyContent: 'center' },
  membership: { gap: 4 },
  explanation: { gap: 8 },
  text: { lineHeight: 20 },
});
