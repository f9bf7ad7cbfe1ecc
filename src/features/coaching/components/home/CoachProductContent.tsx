/*
 * Puts together what a program offers: instructions, a way to the plan, files, templates and the
 * group. The parts take their own share of the program and can return nothing when it is empty, so
 * this component decides only by type and status. Personal coaching is hidden before it begins and
 * covered by a veil after it has ended.
 */
import { StyleSheet, View } from 'react-native';
import type { ActiveProgramRecord } from '@/api/coaching/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { withOpacity } from '@/lib/color';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { Section } from '@/ui/layout/Section';
import { ListRow } from '@/ui/lists/ListRow';
import { RowsCard } from '@/ui/lists/RowsCard';
import { CoachProductFiles } from './CoachProductFiles';
import { CoachProductInstructions } from './CoachProductInstructions';
import { CoachProductSocialGroupCard } from './CoachProductSocialGroupCard';
import { CoachProductTemplates } from './CoachProductTemplates';

/** Before a personal coaching has begun, there is nothing of it to see. */
const CLOSED = ['new_application', 'pending', 'accepted', 'denied'];

/** All that the coach gives those who follow the program. */
export function CoachProductContent({ program }: { program: ActiveProgramRecord }) {
  const { id, type, status, start_date, end_date, files, templates, social_group } = program;
  const isPersonal = type === 'personal';
  // The status closes only personal coaching. Another type of program that is pending still shows
  // its content.
  if (isPersonal && CLOSED.includes(status)) return null;
  // This passes the program's full dates, where ScheduleCard picks out one week and asks for the
  // weekly view.
  const showPlan = () =>
    ReactNavigationActions.active_program_details({
      ...{ id, startDate: start_date, endDate: end_date, programStatus: status },
    });
  // The veil has to stay the last child: later siblings are drawn on top, and it must cover all
  // the parts before it.
  return (
    <View style={styles.parts}>
      <CoachProductInstructions program={program} />
      {status === 'active' ? (
        <Section>
          <RowsCard>
            <ListRow icon="calendar_color" title={strings('home.active_program.show_plan')} onPress={showPlan} />
          </RowsCard>
        </Section>
      ) : null}
      <CoachProductFiles files={files} />
      <CoachProductTemplates templates={templates} />
      <CoachProductSocialGroupCard group={social_group} />
      {isPersonal && status === 'ended' ? <View style={styles.veil} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  parts: { gap: 22 },
  // It also takes the touches.
  veil: { ...StyleSheet.absoluteFill, backgroundColor: withOpacity(brand.colors.page_background, 0.15) },
});
