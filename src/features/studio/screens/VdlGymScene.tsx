/*
 * Lists the gyms, narrows them by a search and makes one of them the home gym after the member has
 * confirmed. The own mark follows the home gym in the store, while the screen itself holds just
 * the search text and the id of the gym being changed to. That id lasts as long as the request and
 * governs the buttons of all rows.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Named } from '@/api/booking/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import type { ScreenProps } from '@/navigation/types';
import { confirm, showMessage } from '@/store/dialogs';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { changeHomeGym, loadGyms, renewMember } from '@/store/studio/member';
import { TopBar } from '@/ui/bars/TopBar';
import { OutlineButton } from '@/ui/buttons/OutlineButton';
import { SearchField } from '@/ui/fields/SearchField';
import { KeyboardRoom } from '@/ui/layout/KeyboardRoom';
import { Screen } from '@/ui/layout/Screen';
import { List } from '@/ui/lists/List';
import { ListRow } from '@/ui/lists/ListRow';
import { useLoad } from '@/ui/lists/useLoad';
import { Text } from '@/ui/text/Text';
import { OwnMark } from '../components/OwnMark';

/** Chooses the home gym. */
export function VdlGymScene({ navigation }: ScreenProps<'vdlHomeGym'>) {
  const dispatch = useAppDispatch();
  const homeId = useAppSelector((state) => state.vdl.membership.homeGym?.id);
  const [search, setSearch] = useState('');
  const { result = [], ...states } = useLoad(async () => {
    const [gyms, isMember] = await Promise.all([dispatch(loadGyms()), dispatch(renewMember())]);
    // Without a renewed member it would be unclear which gym to mark, so the gyms are then
    // withheld and the result is undefined.
    return isMember ? gyms : undefined;
  });
  // Case and outer spaces do not count: " cen " finds "Central". An empty search finds every gym,
  // since each name includes the empty text.
  const found = result.filter(({ name }) => name.toLowerCase().includes(search.trim().toLowerCase()));

  // Undefined while no change is under way. Otherwise the button of this gym shows loading and
  // every select button is disabled, so a second gym cannot be pressed meanwhile.
  const [chosen, setChosen] = useState<number>();
  const change = useSubmit(async ({ id, name }: Named) => {
    // A refusal ends here, before any button has been put in its loading state.
    if (!(await confirm(name, strings('vdl.gyms.change_info')))) return;
    setChosen(id);
    // The change is awaited before the focus is tested, so the message comes only after a change
    // that succeeded and only if the member is still on this screen.
    if ((await dispatch(changeHomeGym(id))) && navigation.isFocused())
      showMessage(name, strings('vdl.gyms.changed_info'));
    // Reached after a failed change too, which lets the member press again.
    setChosen(undefined);
  });

  return (
    <Screen background={brand.colors.container_background} edges={['top']}>
      <TopBar title={strings('vdl.gyms.title')} />
      <KeyboardRoom>
        <List
          {...states}
          data={found}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => (
            <ListRow
              title={item.name}
              right={
                item.id === homeId ? (
                  <OwnMark text={strings('vdl.member.home_gym_title')} />
                ) : (
                  <OutlineButton
                    text={strings('vdl.gyms.select_button')}
                    color={brand.colors.primary}
                    loading={chosen === item.id}
                    disabled={chosen !== undefined}
                    onPress={() => void change.run(item)}
                    style={styles.select}
                  />
                )
              }
              divider
            />
          )}
          ListHeaderComponent={
            <View style={styles.head}>
              <Text color={brand.colors.light_text} style={styles.info}>
                {strings('vdl.gyms.info_text')}
              </Text>
              <SearchField
                text={search}
                placeholder={strings('vdl.gyms.search_placeholder')}
                onChangeText={setSearch}
              />
              <Text role="heading" variant="h4">
                {strings('vdl.gyms.list_title')}
              </Text>
            </View>
          }
          empty={{ icon: 'search', text: strings('vdl.gyms.no_gyms_placeholder'), style: { flexGrow: 0 } }}
        />
      </KeyboardRoom>
    </Screen>
  );
}

const styles = StyleSheet.create({
  head: { gap: 16, padding: 16 },
  info: { lineHeight: 21 },
  select: { minWidth: 88 },
});
