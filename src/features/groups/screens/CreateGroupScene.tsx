/*
 * Walks the member through the pages of a group's form and saves the outcome at the end. The scene
 * keeps two things: the index of the page, and the changes made so far, laid over the group being
 * edited or over the starting values. The pages report into those changes, the footer's button
 * checks a page and moves on, and the system's back moves one page down. Saving runs from the
 * summary; when it succeeds the lists are loaded again and the screen closes.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GroupAccess, SocialGroupRecord } from '@/api/groups/records';
import { FENDRA } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';
import { useDiscardQuestion } from '@/features/common/useDiscardQuestion';
import { strings } from '@/i18n/strings';
import { textOf } from '@/lib/text';
import { useSubmit } from '@/lib/useSubmit';
import type { ScreenProps } from '@/navigation/types';
import { useCloseRoute } from '@/navigation/useCloseRoute';
import { singleTap } from '@/platform/singleTap';
import { showMessage } from '@/store/dialogs';
import { createGroup, loadGroup } from '@/store/groups/group/actions';
import { loadGroups } from '@/store/groups/lists/actions';
import { useAppDispatch } from '@/store/hooks';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { BusyCover } from '@/ui/feedback/BusyCover';
import { FormScreen } from '@/ui/layout/FormScreen';
import {
  AccessPage,
  DescriptionPage,
  type GroupEntries,
  NamePage,
  PicturePage,
  SummaryPage,
} from '../components/wizard/pages';

// Fendra's groups are by invitation only.
const pages = isWL(FENDRA)
  ? (['name', 'description', 'picture', 'summary'] as const)
  : (['name', 'description', 'picture', 'access', 'summary'] as const);

/**
 * Must be right without being asked for, since the edition that starts with "closed" has no page
 * for access.
 */
const startAccess: GroupAccess = isWL(FENDRA) ? 'closed' : 'open';

const secondary = { color: brand.colors.primary, showArrow: false, style: { alignSelf: 'center' } } as const;

/**
 * Has a body for each name in pages, including access, which not every edition reaches.
 */
const bodies = {
  name: NamePage,
  description: DescriptionPage,
  picture: PicturePage,
  access: AccessPage,
  summary: SummaryPage,
};

/**
 * Turns a group, or none, into a full set of entries; without a group the texts come from
 * textOf(undefined) and the access is the starting one.
 */
const entriesOf = (group: Partial<SocialGroupRecord> | undefined): GroupEntries => ({
  name: textOf(group?.name),
  description: textOf(group?.description),
  image: group?.image,
  access: group?.access ?? startAccess,
});

/** Creates a group, or changes one, with a page for each question. */
export function CreateGroupScene({ route, navigation }: ScreenProps<'createGroup'>) {
  const group = route.params?.existingGroup;
  const dispatch = useAppDispatch();
  const close = useCloseRoute();
  const [index, setIndex] = useState(0);
  const [changes, setChanges] = useState<Partial<GroupEntries>>({});
  // Changes win, even empty ones. With a group named Runners that is open and changes of { name:
  // "Hikers" }, the entries are Hikers and open; with { name: "" } the name is empty and next()
  // stops there.
  const entries = { ...entriesOf(group), ...changes };
  const page = pages[index] ?? 'summary';
  const Body = bodies[page];

  const save = useSubmit(async () => {
    // An edit sends just what was changed and leaves the rest undefined. A new group sends all
    // entries, so that the starting access goes along untouched.
    const { name, description, access, image }: Partial<GroupEntries> = group ? changes : entries;
    // One that is still at its address has not been changed.
    const newImage = image?.startsWith('data:') ? image : null;
    // On failure the screen stays as it is, with the entries kept for another try.
    if (!(await dispatch(createGroup(name, description, access, newImage, group?.id)))) return;
    // Neither load is awaited, so the screen closes at once and the fresh data arrives behind it.
    void dispatch(loadGroups());
    if (group) void dispatch(loadGroup(group.id));
    close();
  });

  useDiscardQuestion(Object.keys(changes).length > 0, save.busy, true);
  // The system's back turns the pages too. Closing after a save is another action, and passes.
  useEffect(() => {
    // A swipe takes away the whole screen and not one page, so it is allowed on the first page
    // alone.
    navigation.setOptions({ gestureEnabled: index === 0 });
    return navigation.addListener('beforeRemove', (event) => {
      // Going back from page 3 is stopped and shows page 2; from page 0 it leaves the screen. The
      // listener holds the index it was made with, so the effect has to run again on each turn of
      // a page.
      if (index === 0 || event.data.action.type !== 'GO_BACK') return;
      event.preventDefault();
      setIndex(index - 1);
    });
  }, [navigation, index]);

  // Name and description are required. The picture may be left out, and the access always has a
  // value, so those pages pass without a check.
  function next() {
    if (page === 'name' && !entries.name) {
      showMessage(strings('social.group_no_name_alert_title'), strings('social.group_no_name_alert_text'));
    } else if (page === 'description' && !entries.description) {
      showMessage(
        strings('social.group_no_description_alert_title'),
        strings('social.group_no_description_alert_text'),
      );
    } else setIndex(index + 1);
  }

  // The summary offers a way out that fits the case: cancel closes an edit, while edit takes a new
  // group back to the first page with its entries kept.
  const footer =
    page === 'summary' ? (
      <>
        <GradientButton text={strings('save')} size="large" colorPreset="primary" onPress={singleTap(save.run)} />
        {group ? (
          <TextButton {...secondary} text={strings('cancel')} onPress={() => close()} />
        ) : (
          <TextButton {...secondary} text={strings('edit')} onPress={() => setIndex(0)} />
        )}
      </>
    ) : (
      <GradientButton
        text={strings(page === 'picture' ? 'done' : 'next')}
        size="large"
        colorPreset="primary"
        onPress={singleTap(next)}
      />
    );

  // Each page is another component and mounts afresh, which is why the entries live up here. The
  // changes are merged into the latest held ones, since a picked picture may arrive after a later
  // render. The cover follows the form and so lies over it while saving.
  return (
    <View style={styles.fill}>
      <FormScreen
        title={strings(group ? 'social.edit_group' : 'social.new_group')}
        footer={footer}
        contentStyle={styles.content}
      >
        <Body
          entries={entries}
          isEdit={group !== undefined}
          onChange={(changed) => setChanges((held) => ({ ...held, ...changed }))}
          onNext={next}
        />
      </FormScreen>
      {save.busy ? <BusyCover title={strings('social.creating_group')} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { alignItems: 'center', gap: 20, paddingTop: 32 },
});
