/*
 * Lists the objectives of a mission in a card, each with a mark in front. One switch,
 * withProgress, turns on everything about the member: counts, checkmarks and struck out titles.
 */
import Circle from 'lucide-react-native/icons/circle';
import { StyleSheet, View } from 'react-native';
import type { MissionRecord } from '@/api/gamification/missions';
import { brand } from '@/config/style';
import { numberText } from '@/i18n/unitTexts';
import { Icon } from '@/ui/images/Icon';
import { Card } from '@/ui/layout/Card';
import { Text } from '@/ui/text/Text';
import { isReached } from '../../missions';

interface Props {
  mission: MissionRecord;
  /** Says how far the member has come with each, and strikes out what is reached. */
  withProgress: boolean;
}

/**
 * Without objectives it gives nothing, so no empty card is left on the page.
 */
export function Objectives({ mission, withProgress }: Props) {
  const { items } = mission.objectives;
  if (items.length === 0) return null;
  return (
    <Card style={styles.card}>
      {items.map((objective, index) => {
        // userState can be missing; the title then stands without a count, even with progress on.
        const { title, amount, userState } = objective;
        // Without progress even a reached objective keeps its grey circle and plain title.
        const reached = withProgress && isReached(objective);
        // The index serves as key just where there is no id. With 3 of 5 done, the count in
        // brackets after the title reads 3/5.
        return (
          <View key={objective.id ?? index} style={styles.row}>
            <Icon icon={reached ? 'checkmark' : Circle} color={reached ? brand.colors.green : brand.colors.grey} />
            <Text size={16} style={[styles.title, reached && styles.reached]}>
              {withProgress && userState ? `${title} (${numberText(userState.progress)}/${numberText(amount)})` : title}
            </Text>
          </View>
        );
      })}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
  reached: { textDecorationLine: 'line-through' },
});
