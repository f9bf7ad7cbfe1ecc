import { getAppsupportEmail } from '@/config/locale';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { openLink } from '@/platform/links';
import { MessageLightbox } from '@/ui/popups/MessageLightbox';
import { InlineLink } from '@/ui/text/InlineLink';
import { Text } from '@/ui/text/Text';

export function RetryLightbox({ route }: ScreenProps<'retry_lightbox'>) {
  const { headerText, bodyText, action } = route.params;
  const support = getAppsupportEmail();
  return (
    <MessageLightbox
      header={headerText}
      text={bodyText}
      buttons={[{ text: strings('cancel') }, { text: strings('retry'), action }]}
    >
      <Text variant="h8" align="center">
        <InlineLink onPress={() => openLink(`mailto:${support}`)}>{support}</InlineLink>
      </Text>
    </MessageLightbox>
  );
}
