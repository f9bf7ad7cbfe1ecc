/*
 * Draws one followed streak as a row that opens its details: the title, a mark if it is the main
 * one, a picture and the text from `streakText`. That text is made once and serves both the row
 * and its label, so the two agree. The label also names the main streak in words, since its mark
 * is only a picture.
 */
import { StyleSheet, View } from 'react-native';
import { strings } from '@/i18n/strings';
import { joinTexts } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import type { InModal } from '@/navigation/route';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Card } from '@/ui/layout/Card';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { type StreakEntry, streakText } from '../../streaks';

/** A streak that the member follows, and for how long it has lasted. */
export function OngoingStreak({ streak, isModal }: InModal & { streak: StreakEntry }) {
  // `userState` only decides the picture here: with it the streak's own icon is loaded, without it
  // the app's streak picture stands in.
  const { id, title, icon, userState, master } = streak;
  const text = streakText(streak);
  return (
    <Card
      label={joinTexts([title, text, master && strings('gamification.master_streak_info')])}
      onPress={() => ReactNavigationActions.streakDetails({ id, isMainStreak: master, isModal })}
      style={styles.card}
    >
      <View style={styles.name}>
        <Text variant="h7" style={styles.title}>
          {title}
        </Text>
        {master ? <Picture name="master_streak" size={22} /> : null}
      </View>
      {userState ? <RemotePicture uri={icon} fit="contain" style={styles.icon} /> : <Picture name="streak" size={32} />}
      <Text variant="h7" style={styles.count}>
        {text}
      </Text>
    </Card>
  );
}

/**
 * The name takes the width that is left, but the title within it does not grow, so the mark
 * follows directly after a short title.
 */
const styles = StyleSheet.create({
  card: { minHeight: 60, flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 12 },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  // A long word breaks, and leaves the flame its room.
  title: { flexShrink: 1, minWidth: 0 },
  icon: { width: 32, height: 32 },
  // The icons of all rows stand below each other.
  count: { minWidth: 60 },
});
