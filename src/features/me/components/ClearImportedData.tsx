/*
 * Offers to delete what was imported from a service, and asks before it does. The button merely
 * opens the sheet, and the sheet's confirmation runs the action.
 */
import { useState } from 'react';
import { brand } from '@/config/style';
import { SureSheet } from '@/features/common/components/SureSheet';
import { strings } from '@/i18n/strings';
import { clearImportedData } from '@/store/me/imports/connections';
import { TextButton } from '@/ui/buttons/TextButton';
import { useClosingAction } from './useClosingAction';

/** Also for a service that is no longer connected, since what came from it is still there. */
export function ClearImportedData({ service }: { service: string }) {
  const [isAsking, setAsking] = useState(false);
  // Passed as a function, so that drawing the button does not yet call clearImportedData. The busy
  // state shows on the button, not in the sheet.
  const clearing = useClosingAction(() => clearImportedData(service));
  const action = strings('home.connections.consent.settings.delete_content');
  return (
    <>
      <TextButton
        text={action}
        color={brand.colors.primary}
        showArrow={false}
        busy={clearing.busy}
        onPress={() => setAsking(true)}
      />
      <SureSheet
        question={strings('home.connections.consent.settings.delete_warning')}
        action={action}
        visible={isAsking}
        onClose={() => setAsking(false)}
        onSure={clearing.run}
      />
    </>
  );
}
