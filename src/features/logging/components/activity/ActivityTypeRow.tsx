/*
 * Draws one activity type as a row with its icon, its name and its kind in brackets. The row is
 * either a plain button or a check box, and keeps no state: a press only calls `onPress`, and the
 * owner passes a new `checked`.
 */
import { StyleSheet, View } from 'react-native';
import type { ActivityType } from '@/api/logging/catalogueRecords';
import { diaryIconUrl } from '@/api/logging/iconAddresses';
import { brand } from '@/config/style';
import { getActivityTypeText } from '@/i18n/unitTexts';
import { Touchable } from '@/ui/buttons/Touchable';
import { CheckMark } from '@/ui/fields/Checkbox';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Text } from '@/ui/text/Text';

interface Props {
  type: ActivityType;
  /** Makes the row a check box. */
  checked?: boolean;
  onPress: () => void;
}

export function ActivityTypeRow({ type, checked, onPress }: Props) {
  const kind = `(${getActivityTypeText(type.type)})`;
  // Tested against undefined, since false also stands for a check box, one that is not ticked yet.
  const role = checked === undefined ? 'button' : 'checkbox';
  return (
    <Touchable label={`${type.name} ${kind}`} role={role} aria-checked={checked} onPress={onPress} style={styles.row}>
      <RemotePicture uri={diaryIconUrl(type.icon_id)} fit="contain" tint={brand.colors.primary} style={styles.icon} />
      <View style={styles.name}>
        <View style={styles.words}>
          <Text variant="subTitle" size={16} style={styles.word}>
            {type.name}
          </Text>
          <Text variant="group" color={brand.colors.light_text} style={styles.word}>
            {kind}
          </Text>
        </View>
        {checked === undefined ? null : <CheckMark round checked={checked} size={30} />}
      </View>
    </Touchable>
  );
}

/**
 * The line below belongs to `name` and not to `row`, so it starts after the icon: 16 of padding,
 * 30 of icon and 14 of gap put it 60 from the left edge. `words` wraps, so a kind that does not
 * fit beside a long name moves under it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, paddingLeft: 16 },
  icon: { width: 30, height: 30 },
  name: {
    flex: 1,
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingRight: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: brand.colors.border,
  },
  words: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 6 },
  word: { flexShrink: 1 },
});
