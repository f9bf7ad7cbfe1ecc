/*
 * Shows one external service, either to be connected or already connected. A new connection needs
 * the member's consent first; an existing one offers its import switches and its removal. Both run
 * their requests through `useClosingAction`, whose `busy` drives the buttons. The choice between
 * the two rests on the item in the route, not on the store, so the page doesn't change form when
 * the connection does.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { useDiscardQuestion } from '@/features/common/useDiscardQuestion';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { confirm } from '@/store/dialogs';
import { useAppSelector } from '@/store/hooks';
import { addAppleHealth, connectService, removeConnection, saveImportSettings } from '@/store/me/imports/connections';
import { selectUser } from '@/store/user/selectors';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { OutlineButton } from '@/ui/buttons/OutlineButton';
import { Checkbox } from '@/ui/fields/Checkbox';
import { Card } from '@/ui/layout/Card';
import { RowsCard } from '@/ui/lists/RowsCard';
import { SwitchRow } from '@/ui/lists/SwitchRow';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { TextWithLink } from '@/ui/text/TextWithLink';
import { ClearImportedData } from '../components/ClearImportedData';
import { ConnectionPage } from '../components/ConnectionPage';
import { useClosingAction } from '../components/useClosingAction';
import { type ConnectionItem, serviceKey, servicePicture, switchLabel } from '../connections';

/** The item tells how things stood when it was pressed. Every change ends by going back, where the list shows it. */
export const ConnectionDetails = ({ route: { params } }: ScreenProps<'connectionDetails'>) =>
  params.item.connected ? <ConnectedService item={params.item} /> : <NewConnection item={params.item} />;

/**
 * Connecting stays disabled until the consent box is ticked. The consent is held in this component
 * alone, so it starts unticked each time the page is mounted.
 */
function NewConnection({ item: { id, title, consent, allowDelete } }: { item: ConnectionItem }) {
  const [accepts, setAccepts] = useState(false);
  // Apple Health is added by an action of its own; other services go through `connectService` with
  // their id.
  const connecting = useClosingAction(() => (id === 'apple_health' ? addAppleHealth() : connectService(id)));
  return (
    <ConnectionPage
      title={title}
      footer={
        <GradientButton
          size="large"
          text={strings('home.connections.connect')}
          disabled={!accepts}
          loading={connecting.busy}
          onPress={connecting.run}
        />
      }
    >
      <Picture name={servicePicture(id)} size={72} style={styles.picture} />
      <Card style={styles.consent}>
        <TextWithLink text={consent} />
        <Checkbox
          label={strings('home.connections.consent.consent_approval')}
          checked={accepts}
          onChange={setAccepts}
        />
      </Card>
      {allowDelete ? <ClearImportedData service={serviceKey(id)} /> : null}
    </ConnectionPage>
  );
}

/**
 * The switches are the stored preferences with the member's unsaved changes laid over them.
 * Keeping the two apart lets a save send just what was touched, and lets a fresh copy of the user
 * show through in the rest.
 */
function ConnectedService({ item: { id, title, allowDelete } }: { item: ConnectionItem }) {
  const service = serviceKey(id);
  // Undefined while the user has no entry for this service. Spreading undefined adds nothing, so
  // the page then has no switches and no save button.
  const stored = useAppSelector((state) => selectUser(state).external_connections?.[service]?.preferences);
  // Holds a key once its switch has been moved, even if it was moved back.
  const [changes, setChanges] = useState<Record<string, boolean>>({});
  // The order of the spreads matters: a change must win over the stored value of the same key.
  const switches = Object.entries({ ...stored, ...changes });
  const saving = useClosingAction(() => saveImportSettings(service, changes));
  // Compares values instead of counting keys. With `steps` stored as true, switching it off and on
  // again leaves `steps: true` in `changes`, which is no difference. A preference that isn't
  // stored counts as off.
  useDiscardQuestion(
    Object.entries(changes).some(([key, isOn]) => isOn !== !!stored?.[key]),
    saving.busy,
  );
  // Kept apart from `saving`, so that each button shows its own progress.
  const removing = useClosingAction(() => removeConnection(service));
  const askToRemove = async () => {
    const answers = { yes: strings('social.remove'), no: strings('receipts.date_picker.cancel'), destructive: true };
    const question = strings('home.connections.remove_text');
    // Any answer but yes leaves the connection as it is.
    if (await confirm(strings('home.connections.remove_title'), question, answers)) void removing.run();
  };

  return (
    <ConnectionPage
      title={title}
      saving={saving.busy}
      footer={
        switches.length > 0 ? (
          <GradientButton
            size="large"
            text={strings('home.account.save_button.save')}
            loading={saving.busy}
            onPress={saving.run}
          />
        ) : null
      }
    >
      <Picture name={servicePicture(id)} size={72} style={styles.picture} />
      <View style={styles.heading}>
        <Text role="heading" variant="title">
          {strings('home.connections.consent.settings.title')}
        </Text>
        <Text color={brand.colors.light_text}>
          {switches.length > 0
            ? strings('home.connections.consent.settings.description')
            : strings('home.connections.consent.settings.description_no_settings', { service: title })}
        </Text>
      </View>
      <RowsCard>
        {switches.map(([key, value]) => (
          <SwitchRow
            key={key}
            title={switchLabel(key, id)}
            value={!!value}
            onValueChange={(isOn) => setChanges({ ...changes, [key]: isOn })}
          />
        ))}
      </RowsCard>
      <OutlineButton
        large
        text={strings('home.connections.remove_title')}
        color={brand.colors.buttons.remove.background}
        loading={removing.busy}
        onPress={askToRemove}
      />
      {allowDelete ? <ClearImportedData service={service} /> : null}
    </ConnectionPage>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center' },
  consent: { gap: 12 },
  heading: { gap: 4 },
});
