/*
 * Draws a pressable row of picture, caption, title and age, in which all but the title can be
 * missing. By default the title is the coach's name and a press opens their page; `latest`
 * replaces both at once. The spoken label is put together from the same texts as the visible ones.
 */
import { StyleSheet, View } from 'react-native';
import type { ActiveProgramRecord } from '@/api/coaching/records';
import { brand } from '@/config/style';
import { ageText } from '@/features/common/ageText';
import { displayName } from '@/features/common/displayName';
import { strings } from '@/i18n/strings';
import { joinTexts } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { Touchable } from '@/ui/buttons/Touchable';
import { Avatar } from '@/ui/images/Avatar';
import { Text } from '@/ui/text/Text';
import { useNow } from '@/ui/useNow';

interface Props {
  /**
   * Without a coach nothing is drawn, not even the title from `latest`.
   */
  coach: ActiveProgramRecord['coach'];
  /** The program's type, which decides what the coach is called. */
  type?: string;
  showCoachLabel?: boolean;
  showCoachImage?: boolean;
  /** When the coach wrote what stands below. */
  timeStamp?: string;
  /** In place of the coach's name and page. */
  latest?: { title: string; onPress: () => void };
}

/** Who wrote or gives something. A press opens the coach's page. */
export function CoachProductCoachInfo(props: Props) {
  const { coach, type, showCoachLabel, showCoachImage, timeStamp, latest } = props;
  // Has to stay above the early return, since hooks must run in the same order at each render.
  const now = useNow();
  if (!coach) return null;
  const name = displayName(coach.user);
  // Without the label this is an empty text, which also keeps the caption's line out of the row.
  const caption = showCoachLabel ? strings(type === 'personal' ? 'home.active_program.coach' : 'shop.coach') : '';
  const age = ageText(timeStamp, now);
  // Replaces only the words shown. The picture still gets the coach's own name.
  const title = latest?.title ?? name;
  return (
    <Touchable
      label={joinTexts([caption, title, age])}
      onPress={latest?.onPress ?? (() => ReactNavigationActions.coach({ coach }))}
      style={styles.row}
    >
      {showCoachImage ? <Avatar uri={coach.user.image} name={name} size={50} /> : null}
      <View style={styles.texts}>
        {caption ? (
          <Text variant="smallLabel" color={brand.colors.light_text} style={styles.caption}>
            {caption}
          </Text>
        ) : null}
        <Text variant="h5" numberOfLines={2}>
          {title}
        </Text>
        {age ? (
          <Text variant="smallBody" color={brand.colors.light_text}>
            {age}
          </Text>
        ) : null}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexShrink: 1, flexGrow: 1, minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
  caption: { letterSpacing: 0.8, textTransform: 'uppercase' },
});
