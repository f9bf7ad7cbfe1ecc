/*
 * Shows one journal post, its title in the bar and its text on a scrolling page, with a menu to
 * edit or delete it. The route's item only seeds local state, and the screen is drawn from that
 * state. The editor's callback replaces it after a save, and a fresh look into the store does so
 * on return. Deleting runs from the menu through a question and a busy cover to closing the
 * screen.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { useSubmit } from '@/lib/useSubmit';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { ScreenProps } from '@/navigation/types';
import { useCloseRoute } from '@/navigation/useCloseRoute';
import { deleteNotation } from '@/store/diary/deletes';
import { loadStoredEntry } from '@/store/diary/entry/storedEntry';
import { useAppDispatch } from '@/store/hooks';
import { TopBar } from '@/ui/bars/TopBar';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { BusyCover } from '@/ui/feedback/BusyCover';
import { MessageDialog } from '@/ui/feedback/MessageDialog';
import { Screen } from '@/ui/layout/Screen';
import { RefreshableScrollView } from '@/ui/lists/RefreshableScrollView';
import { useReturn } from '@/ui/lists/useReturn';
import { Text } from '@/ui/text/Text';

/** A post of the journal, as it was saved last. */
export function ReadDiaryPostScene({ route }: ScreenProps<'qn_read_diary_post'>) {
  const dispatch = useAppDispatch();
  const close = useCloseRoute();
  const [item, setItem] = useState(route.params.item);
  const [isAsking, setIsAsking] = useState(false);
  const { title, description } = item.data;

  // The editor hands the text back as `content`, while the item keeps it as `description`. The
  // rest of the item's data is carried over as it was.
  const onUpdate = (saved: { title: string; content: string }) =>
    setItem({ ...item, data: { ...item.data, title: saved.title, description: saved.content } });

  useReturn(async () => {
    const stored = await dispatch(loadStoredEntry('image', item.data.id ?? 0));
    // Null and undefined differ here: null closes the screen, undefined leaves the shown post as
    // it is, and an object is laid over the present data field by field.
    if (stored === null) close();
    else if (stored) setItem({ ...item, data: { ...item.data, ...stored } });
  });

  const remove = useSubmit(async () => {
    // The question goes before the wait begins, so that it does not stand over the busy cover.
    setIsAsking(false);
    // Without a truthy result the post stays on screen, and the menu can be used to try again.
    if (await dispatch(deleteNotation('image', item.data))) close();
  });

  return (
    <Screen background={brand.colors.container_background} edges={['top']}>
      <TopBar
        title={title}
        menu={[
          {
            title: strings('diary.edit'),
            action: () => ReactNavigationActions.qn_create_diary_post({ item, onUpdate }),
          },
          { title: strings('delete'), color: brand.colors.error, action: () => setIsAsking(true) },
        ]}
      />
      <RefreshableScrollView tabIndex={0} contentContainerStyle={styles.page}>
        <Text variant="large_body" style={styles.text}>
          {description}
        </Text>
      </RefreshableScrollView>
      {remove.busy ? <BusyCover title={strings('kit.loading')} /> : null}
      {isAsking ? (
        <MessageDialog text={strings('diary.delete_question')} onClose={() => setIsAsking(false)}>
          <GradientButton text={strings('delete')} size="medium" colorPreset="remove" onPress={remove.run} />
          <GradientButton
            text={strings('cancel')}
            size="medium"
            colorPreset="secondary"
            onPress={() => setIsAsking(false)}
          />
        </MessageDialog>
      ) : null}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { padding: 20, paddingBottom: 32 },
  text: { lineHeight: 26 },
});
