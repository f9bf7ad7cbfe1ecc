/*
 * Loads the booking terms when the screen opens, lays them out through `readTerms` as headings and
 * body text, and sends the member's acceptance from the footer button. Loading and accepting are
 * separate `useSubmit` runs, so each drives its own busy state. Success closes the screen and then
 * calls the route's `onAccepted`; failure leaves the screen open.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { BrpTermsService } from '@/api/booking/BrpTermsService';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import type { ScreenProps } from '@/navigation/types';
import { useCloseRoute } from '@/navigation/useCloseRoute';
import { confirm, showFailure } from '@/store/dialogs';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { FormScreen } from '@/ui/layout/FormScreen';
import { prose } from '@/ui/layout/Section';
import { LoadingState } from '@/ui/lists/LoadStates';
import { useReturn } from '@/ui/lists/useReturn';
import { Text } from '@/ui/text/Text';
import { readTerms } from '../brp/readTerms';

/** The gym's booking terms, for a member to accept before their first booking. */
export function BrpUserTermsScene({ route, navigation }: ScreenProps<'brp_user_terms'>) {
  const [terms, setTerms] = useState('');
  const close = useCloseRoute();

  const load = useSubmit(async () => {
    // Each pass is one attempt. A failed load becomes null, which is kept apart from an empty
    // text: the empty one ends the loop, while null leads to the retry question, asked only while
    // this screen has focus.
    for (;;) {
      const html = await BrpTermsService.load().catch(() => null);
      if (html) setTerms(html);
      if (html !== null || !navigation.isFocused()) return;
      const answers = { yes: strings('retry'), no: strings('ok') };
      if (!(await confirm(strings('home.errors.title'), strings('connection_error'), answers))) return;
    }
  });
  const open = useEffectEvent(() => load.run());
  useEffect(() => void open(), []);
  // Terms already held are not fetched again; after a declined retry `terms` is still empty, so a
  // return starts a new load.
  useReturn(() => !terms && load.run());

  const accept = useSubmit(async () => {
    // Both outcomes become a boolean, so a rejection ends in the failure message and not in a
    // throw.
    const hasFailed = await BrpTermsService.accept().then(
      () => false,
      () => true,
    );
    if (hasFailed) return showFailure();
    // First, so that what follows belongs to the page beneath.
    close();
    route.params.onAccepted();
  });

  return (
    <FormScreen
      title={strings('vdl.booking.accept_booking_terms')}
      footer={
        <GradientButton size="large" text={strings('social.accept')} loading={accept.busy} onPress={accept.run} />
      }
    >
      {load.busy ? <LoadingState /> : null}
      {readTerms(terms).map(({ text, heading }, index) => (
        <Text
          key={index}
          role={heading ? 'heading' : undefined}
          variant={heading ? (heading === 1 ? 'h3' : 'header') : 'body'}
          style={heading ? undefined : prose}
        >
          {text}
        </Text>
      ))}
    </FormScreen>
  );
}
