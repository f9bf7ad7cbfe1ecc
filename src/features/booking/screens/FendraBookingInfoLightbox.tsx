import { strings } from '@/i18n/strings';
import { MessageLightbox } from '@/ui/popups/MessageLightbox';

/** The chain's booking rules. */
export const FendraBookingInfoLightbox = () => (
  <MessageLightbox
    header={strings('booking.blocked_info_modal_title')}
    text={strings('booking.blocked_info_modal_text')}
  />
);
