/*
 * Tells an applicant for personal coaching how things stand. The status is looked up with noteOf,
 * whose note supplies the word for the heading, the title, an optional text and the mark with its
 * colour.
 */
import { StyleSheet, View } from 'react-native';
import type { ActiveProgramRecord } from '@/api/coaching/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { Section } from '@/ui/layout/Section';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { noteOf } from '../../statuses';

/** Where an application stands, and what comes next. */
export function CoachProductStatus({ program: { type, status } }: { program: ActiveProgramRecord }) {
  // Once the coaching is active there is nothing left to report, and other types of program have
  // no application to follow.
  if (type !== 'personal' || status === 'active') return null;
  // A status may have no note. The section then keeps its heading, without a word after it and
  // without a row below.
  const note = noteOf(status);
  return (
    <Section title={`${strings('home.active_program.status').trim()} ${note ? strings(note.word) : ''}`}>
      {note ? (
        <View style={styles.row}>
          <Mark {...note} />
          <View style={styles.texts}>
            <Text>{strings(note.title)}</Text>
            {note.text ? (
              <Text variant="italic" color={brand.colors.light_text}>
                {strings(note.text)}
              </Text>
            ) : null}
          </View>
        </View>
      ) : null}
    </Section>
  );
}

/**
 * Draws a clock-like choice of three: wait has a picture of its own, yes a checkmark on a disc,
 * and any other mark a bar on a disc.
 */
function Mark({ mark, color }: NonNullable<ReturnType<typeof noteOf>>) {
  if (mark === 'wait') return <Picture name="wait" size={22} color={color} />;
  // The disc is 22 points wide like the waiting picture, so the texts beside it start at the same
  // place for each mark.
  return (
    <View style={[styles.disc, { backgroundColor: color }]}>
      {mark === 'yes' ? <Picture name="checkmark" size={14} color="white" /> : <View style={styles.bar} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1, gap: 4 },
  disc: { width: 22, height: 22, alignItems: 'center', justifyContent: 'center', borderRadius: 11 },
  bar: { width: 10, height: 3, borderRadius: 1, backgroundColor: brand.colors.white },
});
