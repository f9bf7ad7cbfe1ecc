/*
 * Lists the instructions of a program, each drawn with the same coach. Both arrive complete in the
 * route's params, so the page loads nothing itself and has no state for waiting or failure.
 */
import { StyleSheet } from 'react-native';
import { PushedPage } from '@/features/common/components/PushedPage';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { List } from '@/ui/lists/List';
import { CoachProductInstruction, instructionKey } from '../components/CoachProductInstruction';

/** All that the coach has told those who follow a program. */
export function CoachProductInstructionDetails({ route }: ScreenProps<'active_program_instructions'>) {
  const { instructions, coach } = route.params;
  return (
    <PushedPage title={strings('home.active_program.greeting_header')} edges={['top']}>
      <List
        data={instructions}
        keyExtractor={instructionKey}
        renderItem={({ item }) => <CoachProductInstruction coach={coach} instruction={item} />}
        contentContainerStyle={styles.list}
      />
    </PushedPage>
  );
}

/**
 * `paddingBottom` overrides `padding` at the foot only: 32 there, 16 on the other sides.
 */
const styles = StyleSheet.create({ list: { gap: 12, padding: 16, paddingBottom: 32 } });
