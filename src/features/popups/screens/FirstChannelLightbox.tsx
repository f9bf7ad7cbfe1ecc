/*
 * Shows the fixed first channel text in a message popup.
 */
import { strings } from '@/i18n/strings';
import { MessageLightbox } from '@/ui/popups/MessageLightbox';

export function FirstChannelLightbox() {
  return <MessageLightbox text={strings('shop.first_channel_text')} />;
}
