/*
 * Asks for a custom activity type one question per page and sends it with saveActivity after the
 * last one. The answers sit in the scene's own state, so paging back and forward keeps them. The
 * burn levels and icons come from the store, and until both lists have entries CatalogueState
 * stands in for the pages. `steps` sets the order of the pages; the name of the current step picks
 * both the input shown and the answer that enables the forward button.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ActivityKind } from '@/api/logging/catalogueRecords';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { getActivityTypeText } from '@/i18n/unitTexts';
import { useSubmit } from '@/lib/useSubmit';
import type { ScreenProps } from '@/navigation/types';
import { useCloseRoute } from '@/navigation/useCloseRoute';
import { singleTap } from '@/platform/singleTap';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { loadBurnLevels, loadIcons } from '@/store/logging/catalogues';
import { saveActivity } from '@/store/logging/saveActivity';
import { TextInput } from '@/ui/fields/TextInput';
import { EditorScreen } from '@/ui/layout/EditorScreen';
import { useLoad } from '@/ui/lists/useLoad';
import { CatalogueState } from '../components/CatalogueState';
import { ChoiceList } from '../components/customType/ChoiceList';
import { IconGrid } from '../components/customType/IconGrid';
import { Step, steps } from '../components/customType/Step';

const KINDS: ActivityKind[] = ['cardio', 'cardiogym', 'class', 'sport'];

export function CreateActivityScene({ route }: ScreenProps<'createActivity'>) {
  const dispatch = useAppDispatch();
  const close = useCloseRoute();
  const levelsLoad = useLoad(() => dispatch(loadBurnLevels()));
  const iconsLoad = useLoad(() => dispatch(loadIcons()));
  const levels = useAppSelector((state) => state.training.burnLevels);
  const icons = useAppSelector((state) => state.training.icons);
  const [page, setPage] = useState(0);
  const [name, setName] = useState('');
  const [type, setType] = useState<ActivityKind>('cardio');
  // Undefined means not answered yet. Testing for undefined, and not for a falsy value, keeps an
  // id of 0 a valid choice.
  const [burn, setBurn] = useState<number>();
  const [icon, setIcon] = useState<number>();

  const save = useSubmit(async () => {
    // The button on the last page checks that page's answer alone. This covers both ids, and
    // narrows them to numbers for saveActivity.
    if (burn === undefined || icon === undefined) return;
    // Without a truthy result the scene stays open, with every answer still filled in.
    if (await dispatch(saveActivity(name, type, burn, icon, route.params?.callback))) close();
  });

  // This return has to stay below the hooks above, as React needs them in the same order on each
  // render. An empty list counts as not loaded.
  if (levels.length === 0 || icons.length === 0) {
    const loading = levelsLoad.loading || iconsLoad.loading;
    // Only the list that is still empty is asked for again; one that has arrived is kept.
    const retry = () => {
      if (icons.length === 0) void iconsLoad.onRefresh();
      if (levels.length === 0) void levelsLoad.onRefresh();
    };
    const title = strings(loading ? 'log_activity.create_activity' : 'log_activity.select_activity_title');
    return <CatalogueState title={title} of="activities" loading={loading} onRetry={retry} />;
  }

  // Back closes at page 0 and forward saves on the last page, so `page` stays within `steps`. The
  // fallback covers an index without an entry.
  const step = steps[page] ?? 'name';
  // The type starts as 'cardio', so its page can be passed without a tap.
  const isAnswered = { name: name !== '', type: true, burn_level: burn !== undefined, select_icon: icon !== undefined };
  const forward =
    page === steps.length - 1
      ? { text: strings('done'), onPress: singleTap(save.run) }
      : { text: strings('next'), onPress: singleTap(() => setPage(page + 1)) };

  return (
    <EditorScreen
      title={strings('log_activity.create_activity')}
      backAction={() => (page === 0 ? close() : setPage(page - 1))}
      action={{ ...forward, disabled: !isAnswered[step] }}
      saving={save.busy}
    >
      <Step key={step} name={step}>
        {step === 'name' ? (
          <TextInput
            label={strings('log_activity.create_activity_name_title')}
            placeholder={strings('log_activity.create_activity_name_hint')}
            value={name}
            onChangeText={setName}
            returnKeyType="done"
            style={styles.name}
          />
        ) : null}
        {step === 'type' ? (
          <ChoiceList
            choices={KINDS.map((id) => ({ id, name: getActivityTypeText(id) }))}
            value={type}
            onChange={setType}
          />
        ) : null}
        {step === 'burn_level' ? <ChoiceList choices={levels} value={burn} onChange={setBurn} /> : null}
        {step === 'select_icon' ? <IconGrid icons={icons} value={icon} onChange={setIcon} /> : null}
      </Step>
    </EditorScreen>
  );
}

const styles = StyleSheet.create({
  name: { height: 52, textAlign: 'center', borderBottomWidth: 2, borderBottomColor: brand.colors.primary },
});
