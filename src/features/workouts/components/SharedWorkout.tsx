/*
 * Presents a workout that somebody wants to share: a heading with the sender's first name, a short
 * explanation, and a card with the workout above and the sender below. It shows a single request
 * and has no buttons, so accepting or declining belongs to whoever renders it.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { CopyRequestRecord } from '@/api/social/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { minutesText } from '@/i18n/times';
import { joinTexts } from '@/lib/text';
import { Avatar } from '@/ui/images/Avatar';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Card } from '@/ui/layout/Card';
import { Hairline } from '@/ui/layout/Hairline';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

const { light_text, primary, muted_primary, tint } = brand.colors;

/** What a friend has sent, and who they are. */
export function SharedWorkout({ sender, object }: CopyRequestRecord) {
  // The full name is for the avatar and the line beside it, while the heading makes do with the
  // first name.
  const name = joinTexts([sender.first_name, sender.last_name], ' ');
  // The card has no padding of its own, so that the hairline reaches both edges. The rows bring
  // theirs instead. A workout without a duration is shown as 0 minutes.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Text role="heading" variant="h2">
        {strings('workout.accept_workout_request_title', { name: sender.first_name })}
      </Text>
      <Text color={light_text} style={styles.description}>
        {strings('workout.accept_workout_description')}
      </Text>
      <Card padded={false}>
        <View style={styles.row}>
          <RemotePicture uri={object.header_url} style={styles.picture}>
            <Picture name="workouts" color={muted_primary} />
          </RemotePicture>
          <View style={styles.texts}>
            <Text variant="header">{object.title}</Text>
            <Text color={light_text}>{minutesText(object.duration ?? 0)}</Text>
          </View>
        </View>
        <Hairline />
        <View style={styles.row}>
          <Avatar name={name} size={28} />
          <Text style={styles.texts}>
            {`${strings('workout.sent_from')}: `}
            <Text variant="h7" color={primary}>
              {name}
            </Text>
          </Text>
        </View>
      </Card>
    </ScrollView>
  );
}

/**
 * `texts` serves both rows: `flex: 1` lets long titles and names wrap in the width that the
 * picture or avatar leaves, where they would otherwise run past the card.
 */
const styles = StyleSheet.create({
  page: { gap: 10, paddingHorizontal: 20, paddingVertical: 28 },
  description: { marginBottom: 14, lineHeight: 22 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  picture: { width: 80, height: 80, borderRadius: brand.pictureRadius, backgroundColor: tint },
  texts: { flex: 1, gap: 4 },
});
