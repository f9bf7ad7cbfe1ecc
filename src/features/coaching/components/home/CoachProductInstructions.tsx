/*
 * Shows the first of the coach's instructions as a card, and opens the full list when there are
 * more.
 */
import type { ActiveProgramRecord } from '@/api/coaching/records';
import { strings } from '@/i18n/strings';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { Section } from '@/ui/layout/Section';
import { CoachProductInstruction } from '../CoachProductInstruction';
import { ContentSection } from './ContentSection';

/** The latest instruction, and the way to the others if there are any. */
export function CoachProductInstructions({ program: { instructions = [], coach } }: { program: ActiveProgramRecord }) {
  // The first entry is taken as the latest, so the list must come with the newest in front;
  // nothing is sorted here.
  const [latest] = instructions;
  if (!latest) return null;
  const count = instructions.length;
  const onPress = () => ReactNavigationActions.active_program_instructions({ instructions, coach });
  const card = (
    <CoachProductInstruction coach={coach} instruction={latest} showShowAll={count > 1} onPressShow={onPress} />
  );
  // A single instruction needs neither the heading with its count nor a button to the others.
  if (count === 1) return <Section>{card}</Section>;
  return (
    <ContentSection
      title={strings('home.active_program.greeting_header')}
      count={count}
      button={{ text: strings('home.show_all'), onPress }}
    >
      {card}
    </ContentSection>
  );
}
