import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { ActiveProgramRecord, Instruction } from '@/api/coaching/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { TextButton } from '@/ui/buttons/TextButton';
import { Card } from '@/ui/layout/Card';
import { prose } from '@/ui/layout/Section';
import { TextWithLink } from '@/ui/text/TextWithLink';
import { CoachProductCoachInfo } from './CoachProductCoachInfo';

const SHORT = 5;

interface Props {
  coach: ActiveProgramRecord['coach'];
  instruction: Instruction;
  /** Adds the way to all instructions. */
  showShowAll?: boolean;
  onPressShow?: () => void;
  /** Stands in the coach's place, and makes the whole card a way to all instructions. */
  title?: string;
}

export const instructionKey = ({ timestamp, text }: Instruction): string => `${timestamp}-${text.slice(0, 5)}`;

/** What the coach has written, of which a long text shows its first lines. */
export function CoachProductInstruction({ coach, instruction, showShowAll, onPressShow, title }: Props) {
  const { fontScale } = useWindowDimensions();
  const [isLong, setLong] = useState(false);
  const [expanded, setExpanded] = useState(false);
  const open = title ? onPressShow : undefined;

  function measure(height: number) {
    if (!expanded) setLong(Math.round(height / (prose.lineHeight * fontScale)) >= SHORT);
  }

  return (
    <Card style={styles.card}>
      <View style={styles.header}>
        <CoachProductCoachInfo
          coach={coach}
          timeStamp={instruction.timestamp}
          showCoachImage
          latest={title && open ? { title, onPress: open } : undefined}
        />
        {showShowAll ? (
          <TextButton
            text={strings('home.show_all')}
            color={brand.colors.light_text}
            showArrow={false}
            onPress={onPressShow}
          />
        ) : null}
      </View>
      <TextWithLink
        text={instruction.text}
        numberOfLines={expanded ? undefined : SHORT}
        onPress={open}
        onLayout={({ nativeEvent }) => measure(nativeEvent.layout.height)}
        style={prose}
      />
      {isLong ? (
        <TextButton
          text={strings(expanded ? 'home.active_program.show_less' : 'home.active_program.show_more')}
          color={brand.colors.primary}
          showArrow={false}
          onPress={() => setExpanded(!expanded)}
          style={styles.more}
        />
      ) : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  more: { alignSelf: 'flex-start', marginTop: -4, marginBottom: -8 },
});
