/*
 * Lays out a popup card with an optional heading, a scrolling body and an optional row of buttons.
 * The caller creates the popup and passes it in, and both buttons close it through that same
 * object, handing their callback over as `before`.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { IconButton } from '@/ui/buttons/IconButton';
import { BaseLightbox } from '@/ui/popups/BaseLightbox';
import type { Popup } from '@/ui/popups/usePopup';
import { Text } from '@/ui/text/Text';

interface Props {
  popup: Popup;
  /**
   * When it is missing or empty there is no heading, and the popup is labelled with the general
   * word for a value instead.
   */
  title?: string;
  /** Adds the "Done" button, which runs it and closes. */
  onDone?: () => void;
  /** Adds a bin beside that button. */
  onDelete?: () => void;
  /**
   * Stands in a scroll view that passes taps on while the keyboard is open, so a step button works
   * at the first tap instead of only closing the keyboard.
   */
  children: ReactNode;
}

/** The card of the popups that ask for one value. */
export function ValuePopup({ popup, title, onDone, onDelete, children }: Props) {
  // The bin is nested in the row of the "Done" button, so `onDelete` has no effect without
  // `onDone`.
  return (
    <BaseLightbox popup={popup} label={title || strings('value')} style={styles.card}>
      {title ? (
        <Text role="heading" variant="title" align="center" style={styles.title}>
          {title}
        </Text>
      ) : null}
      <ScrollView alwaysBounceVertical={false} keyboardShouldPersistTaps="always" contentContainerStyle={styles.body}>
        {children}
      </ScrollView>
      {onDone ? (
        <View style={styles.buttons}>
          <GradientButton
            text={strings('done')}
            size="medium"
            colorPreset="primary"
            style={styles.done}
            onPress={() => popup.close({ before: onDone })}
          />
          {onDelete ? (
            <IconButton
              icon="bin"
              label={strings('delete')}
              color={brand.colors.light_text}
              onPress={() => popup.close({ before: onDelete })}
            />
          ) : null}
        </View>
      ) : null}
    </BaseLightbox>
  );
}

/**
 * The card has no side padding of its own. Title, body and buttons each bring the same 20, which
 * lets the scroll view reach the card's edges.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 20, marginVertical: 20, padding: 0, paddingTop: 24, paddingBottom: 12 },
  title: { paddingHorizontal: 20, paddingBottom: 12 },
  body: { paddingHorizontal: 20, paddingVertical: 4 },
  buttons: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 20,
    paddingTop: 16,
    paddingBottom: 8,
  },
  done: { flex: 1 },
});
