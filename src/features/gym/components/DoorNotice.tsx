/*
 * Shows the outcome of an attempt to open a door, and the ways on from it. hasOpened picks the
 * colours, the sign and the main button together, so that they cannot contradict each other.
 * needsSettings adds a button to the app's settings, independently of the outcome.
 */
import Check from 'lucide-react-native/icons/check';
import X from 'lucide-react-native/icons/x';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { joinTexts } from '@/lib/text';
import { openAppSettings } from '@/platform/appSettings';
import { useSpoken } from '@/platform/useSpoken';
import { showMessage } from '@/store/dialogs';
import type { DoorAnswer } from '@/store/gym/door';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { OutlineButton } from '@/ui/buttons/OutlineButton';
import { Icon } from '@/ui/images/Icon';
import { Text } from '@/ui/text/Text';

/**
 * The call reports by its result whether the settings could be opened; a false one becomes a
 * message, as the button would otherwise seem dead.
 */
async function openSettings(): Promise<void> {
  if (!(await openAppSettings())) showMessage(strings('doorValidation.errors.unable_start_settings'));
}

interface Props {
  answer: DoorAnswer;
  /**
   * Offered only when the door has opened.
   */
  onDone: () => void;
  /**
   * Offered in place of onDone when the door has not opened.
   */
  onRetry: () => void;
}

/** To be read at arm's length, in the dark and with wet glasses: one colour, one sign, one line. */
export function DoorNotice({ answer: { hasOpened, title, text, needsSettings }, onDone, onRetry }: Props) {
  // The text colour has to follow the ground: onPrimary on the green of an opened door, dark on
  // the plain container background.
  const ink = hasOpened ? brand.colors.onPrimary : brand.colors.text.dark;
  const { bottom } = useSafeAreaInsets();
  // Title and text are joined into one utterance, and the result is spread onto the view with the
  // alert role, which holds both.
  const spoken = useSpoken(joinTexts([title, text]));
  return (
    <ScrollView
      style={[styles.ground, hasOpened && styles.opened]}
      contentContainerStyle={[styles.page, { paddingBottom: 32 + bottom }]}
    >
      <View {...spoken} role="alert" style={styles.message}>
        <View style={[styles.disc, { backgroundColor: hasOpened ? brand.colors.white : brand.colors.error }]}>
          <Icon icon={hasOpened ? Check : X} size={64} color={hasOpened ? brand.colors.green : brand.colors.white} />
        </View>
        <Text variant="h1" align="center" color={ink}>
          {title}
        </Text>
        {text ? (
          <Text size={20} align="center" color={ink}>
            {text}
          </Text>
        ) : null}
      </View>
      {hasOpened ? (
        <OutlineButton large text={strings('done')} onPress={onDone} style={styles.wide} />
      ) : (
        <GradientButton size="large" colorPreset="primary" text={strings('doorValidation.retry')} onPress={onRetry} />
      )}
      {needsSettings ? (
        <OutlineButton
          large
          text={strings('home.settings.title')}
          color={brand.colors.primary}
          onPress={openSettings}
          style={styles.wide}
        />
      ) : null}
    </ScrollView>
  );
}

/**
 * flexGrow lets a short notice sit in the middle of the screen, while a long one, or one in large
 * type, can still scroll. The disc's radius is half its side, 56 of 112, which makes it a circle.
 */
const styles = StyleSheet.create({
  ground: { backgroundColor: brand.colors.container_background },
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 32 },
  opened: { backgroundColor: brand.colors.green },
  message: { alignItems: 'center', gap: 12, marginBottom: 12 },
  wide: { minWidth: '70%' },
  disc: { width: 112, height: 112, marginBottom: 8, alignItems: 'center', justifyContent: 'center', borderRadius: 56 },
});
