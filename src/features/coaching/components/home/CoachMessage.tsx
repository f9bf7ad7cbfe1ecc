/*
 * Shows the coach's message under their picture and name, for personal coaching only.
 */
import { StyleSheet } from 'react-native';
import type { ActiveProgramRecord } from '@/api/coaching/records';
import { Card } from '@/ui/layout/Card';
import { prose, Section } from '@/ui/layout/Section';
import { TextWithLink } from '@/ui/text/TextWithLink';
import { CoachProductCoachInfo } from '../CoachProductCoachInfo';

/** What the coach has answered to an application. */
export function CoachMessage({ program: { type, status_message, coach } }: { program: ActiveProgramRecord }) {
  // An empty message counts as none, so no card appears with just the coach in it.
  if (type !== 'personal' || !status_message) return null;
  return (
    <Section>
      <Card style={styles.card}>
        <CoachProductCoachInfo coach={coach} showCoachImage />
        <TextWithLink text={status_message} style={prose} />
      </Card>
    </Section>
  );
}

const styles = StyleSheet.create({ card: { gap: 12 } });
