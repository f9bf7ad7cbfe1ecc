import { strings } from '@/i18n/strings';
import { EmptyState } from '@/ui/lists/EmptyState';

/** Stands in for a list of classes until the member has a gym, at home or in the filter. */
export function ChooseGym({ openFilter }: { openFilter: () => void }) {
  return (
    <EmptyState
      icon="booking_calendar"
      text={strings('booking.no_gym')}
      action={{ text: strings('booking.choose_gym'), onPress: openFilter }}
    />
  );
}
