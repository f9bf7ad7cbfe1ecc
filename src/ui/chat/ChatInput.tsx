/*
 * Draws the field for a message with its send button and, if the owner has more actions, an arrow
 * that opens them. The text is the owner's: each change goes out through `onChangeText` and comes
 * back as `value`. Only whether the actions are open is kept here, and focusing the field closes
 * them again.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { type ReactNode, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { IconButton } from '../buttons/IconButton';
import { TextInput } from '../fields/TextInput';
import { useLayoutAnimation } from '../motion/useLayoutAnimation';

export interface ChatInputProps {
  value: string;
  onChangeText: (text: string) => void;
  onSubmit: () => void;
  /**
   * Also the field's label for screen readers. Without it, both fall back to the general text.
   */
  placeholder?: string;
  /** More buttons, behind an arrow beside the field. */
  renderActionBar?: () => ReactNode;
}

interface Props extends ChatInputProps {
  tintColor: string;
  /**
   * Turns off the send button only, so writing goes on while a message is on its way.
   */
  canSend: boolean;
}

/** A browser's field does not grow by itself. */
const linesIn = (text: string) =>
  Math.min(
    4,
    text.split('\n').reduce((lines, line) => lines + 1 + Math.floor(line.length / 34), 0),
  );

export function ChatInput({ value, onChangeText, onSubmit, placeholder, renderActionBar, tintColor, canSend }: Props) {
  const [isExpanded, setExpanded] = useState(false);
  const animateLayout = useLayoutAnimation();

  function expand(expanded: boolean) {
    // Every focus asks to close the actions, mostly when they are closed already. No animation is
    // prepared then.
    if (expanded === isExpanded) return;
    // Has to come before the state changes, as a layout animation applies to the next layout.
    animateLayout(100);
    setExpanded(expanded);
  }

  // The arrow and the actions take turns in the same place. In a browser the height comes from
  // `linesIn`: 70 letters count as 1 + 2 = 3 lines, and a short second paragraph makes it 4, the
  // most it gives.
  return (
    <View style={styles.bar}>
      {renderActionBar && isExpanded ? <View style={styles.actions}>{renderActionBar()}</View> : null}
      {renderActionBar && !isExpanded ? (
        <IconButton
          label={strings('kit.more')}
          icon={ChevronRight}
          color={tintColor}
          onPress={() => expand(true)}
          style={styles.arrow}
        />
      ) : null}
      <View style={styles.field}>
        <TextInput
          label={placeholder ?? strings('home.message_placeholder')}
          placeholder={placeholder ?? strings('home.message_placeholder')}
          value={value}
          onChangeText={onChangeText}
          onFocus={() => expand(false)}
          multiline
          numberOfLines={Platform.OS === 'web' ? linesIn(value) : undefined}
          style={styles.input}
        />
        <IconButton
          label={strings('start.send_button')}
          icon="send_arrow"
          color={tintColor}
          disabled={!canSend}
          onPress={onSubmit}
          style={styles.send}
        />
      </View>
    </View>
  );
}

/**
 * One line of 20 with margins of 12 makes 44, the height of the send button. Both rows align at
 * the end, so the buttons stay beside the last line as the field grows.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 4,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: brand.colors.border,
    backgroundColor: brand.colors.container_background,
  },
  arrow: { width: 28 },
  actions: { flexDirection: 'row' },
  field: {
    ...brand.styles.field,
    flex: 1,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'flex-end',
    paddingLeft: 14,
  },
  input: { flex: 1, maxHeight: 100, marginVertical: 12, fontSize: 14, lineHeight: 20 },
  send: { height: 44 },
});
