/*
 * Tells the user that something failed and offers to cancel, to try again or to write to support.
 * Only the retry button carries an action, the one from the route's parameters.
 */
import { StyleSheet } from 'react-native';
import { getAppsupportEmail } from '@/config/locale';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { openLink } from '@/platform/links';
import { Touchable } from '@/ui/buttons/Touchable';
import { MessageLightbox } from '@/ui/popups/MessageLightbox';
import { Text } from '@/ui/text/Text';

export function RetryLightbox({ route }: ScreenProps<'retry_lightbox'>) {
  const { headerText, bodyText, action } = route.params;
  // One value serves as the visible text, the spoken label and the mail address, so the three
  // cannot differ.
  const support = getAppsupportEmail();
  return (
    <MessageLightbox
      header={headerText}
      text={bodyText}
      buttons={[{ text: strings('cancel') }, { text: strings('retry'), action }]}
    >
      <Touchable role="link" label={support} onPress={() => openLink(`mailto:${support}`)} style={styles.link}>
        <Text variant="large_body" color={brand.colors.text.link} align="center" style={styles.underlined}>
          {support}
        </Text>
      </Touchable>
    </MessageLightbox>
  );
}

/**
 * The negative margin draws the link 12 closer to what stands above it, which offsets part of the
 * height added for touch.
 */
const styles = StyleSheet.create({
  link: { minHeight: 44, justifyContent: 'center', marginTop: -12 },
  underlined: { textDecorationLine: 'underline' },
});
