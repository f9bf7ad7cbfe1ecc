/*
 * Shows a coach's portrait beside a title, as a button where there is something to open and as a
 * plain row otherwise. The press action is settled first, from the override or from the program's
 * id, and it alone decides which of the two is rendered.
 */
import { StyleSheet, View } from 'react-native';
import type { CoachInfo as Info } from '@/api/workouts/records';
import { brand } from '@/config/style';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { Touchable } from '@/ui/buttons/Touchable';
import { Avatar } from '@/ui/images/Avatar';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

interface Props {
  info: Info | null | undefined;
  /** In place of the program's name. */
  title?: string;
  /** In place of opening the program. Null makes the row no button. */
  actionOverride?: (() => void) | null;
}

/** Names the coach program that an entry belongs to. */
export function CoachInfo({ info, title = info?.product, actionOverride }: Props) {
  if (!info) return null;
  const id = info.unique_id;
  // Compared with undefined, not tested for truth, so an id of 0 would still open its program.
  const openProgram = id === undefined ? null : () => ReactNavigationActions.active_program({ id });
  // Undefined and null differ here: undefined keeps the program link, while null removes it and
  // with it the arrow and the button.
  const onPress = actionOverride === undefined ? openProgram : actionOverride;
  const content = (
    <>
      <Avatar uri={info.image} name={info.name} size={40} />
      <Text variant="h7" style={styles.title}>
        {title}
      </Text>
    </>
  );
  if (!onPress) return <View style={styles.row}>{content}</View>;
  return (
    <Touchable label={title ?? info.name} onPress={onPress} style={styles.row}>
      {content}
      <Picture name="arrow_right" size={18} color={brand.colors.grey} />
    </Touchable>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 10 }, title: { flex: 1 } });
