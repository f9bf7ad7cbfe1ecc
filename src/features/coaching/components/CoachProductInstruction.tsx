import { StyleSheet, View } from 'react-native';
import type { ActiveProgramRecord, Instruction } from '@/api/coaching/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { TextButton } from '@/ui/buttons/TextButton';
import { Card } from '@/ui/layout/Card';
import { LongText } from '@/ui/text/LongText';
import { CoachProductCoachInfo } from './CoachProductCoachInfo';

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

/** What the coach has written. */
export function CoachProductInstruction({ coach, instruction, showShowAll, onPressShow, title }: Props) {
  const open = title ? onPressShow : undefined;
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
            // Below a heading with the same link, it steps back.
            color={title ? brand.colors.primary : brand.colors.light_text}
            textStyle={!title && brand.fonts.smallBody}
            onPress={onPressShow}
          />
        ) : null}
      </View>
      <LongText text={instruction.text} onPress={open} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  header: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12 },
});
