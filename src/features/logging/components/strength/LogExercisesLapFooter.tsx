/*
 * Draws the closing row of a block of exercises, with two buttons that add to the block and a bin
 * that removes it. It keeps no state and changes no rows itself: onAdd goes to the exercise picker
 * as its callback, a rest is built from the answer to the duration prompt, and a deletion passes a
 * confirmation. The parent therefore hears of a change only through onAdd and onDelete, once a
 * dialog has answered.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { GradientButton } from '@/ui/buttons/GradientButton';
import { IconButton } from '@/ui/buttons/IconButton';
import type { Member } from '../../exerciseRows';
import { askRest, confirmDelete } from '../../prompts';

export function LogExercisesLapFooter({ onAdd, onDelete }: { onAdd: (member: Member) => void; onDelete: () => void }) {
  // Serves as the button's text and as the prompt's header. That prompt opens at 0 seconds, since
  // a new rest has no length yet.
  const addRest = strings('log_activity.add_rest_button');
  const remove = async () => {
    // Awaited first, so that any answer but a yes leaves the block untouched.
    if (await confirmDelete(strings('log_activity.delete_block_question'))) onDelete();
  };

  return (
    <View style={styles.footer}>
      <View style={styles.buttons}>
        <GradientButton
          text={strings('log_activity.add_in_block_button')}
          colorPreset="primary"
          minHeight={44}
          onPress={() => ReactNavigationActions.selectExercise({ callback: onAdd })}
          containerStyle={styles.button}
        />
        <GradientButton
          text={addRest}
          colorPreset="light_with_border"
          minHeight={44}
          onPress={() => askRest(addRest, 0, (duration) => onAdd({ type: 'rest', data: { duration } }))}
          containerStyle={styles.button}
        />
      </View>
      <IconButton
        icon="bin"
        label={strings('delete')}
        size={20}
        color={brand.colors.light_text}
        onPress={remove}
        style={styles.delete}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { flexDirection: 'row', alignItems: 'flex-end', paddingLeft: 16, paddingTop: 10, paddingBottom: 16 },
  buttons: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  button: { flexGrow: 1 },
  delete: { width: 48 },
});
