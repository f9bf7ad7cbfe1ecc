import { StyleSheet, View } from 'react-native';
import type { ProgramTemplate } from '@/api/coaching/records';
import { brand, type ImageName } from '@/config/style';
import { joinTexts } from '@/lib/text';
import { selectPreferences } from '@/store/home/user/selectors';
import { useAppSelector } from '@/store/hooks';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Card } from '@/ui/layout/Card';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { durationText, lengthText, openTemplate, templateTitle } from '../templateFacts';

const { light_text } = brand.colors;

function Detail({ icon, text }: { icon: ImageName; text: string }) {
  if (!text) return null;
  return (
    <View style={styles.detail}>
      <Picture name={icon} size={16} color={light_text} />
      <Text variant="smallBody" color={light_text}>
        {text}
      </Text>
    </View>
  );
}

/** A workout, test, text or task that comes with a program, for any day. */
export function TemplateRow({ item }: { item: ProgramTemplate }) {
  const { type, template } = item;
  const unit = useAppSelector(selectPreferences).unit_distance;
  const title = templateTitle(template);
  const isWorkout = type === 'workout';
  const [duration, distance] = isWorkout ? [durationText(template), lengthText(template, unit)] : ['', ''];
  const line = type === 'image' ? template.description : template.coach_instruction;
  return (
    <Card label={joinTexts([title, duration, distance])} onPress={() => openTemplate(item)} style={styles.card}>
      <RemotePicture uri={template.header_url} style={styles.picture} />
      <View style={styles.texts}>
        <Text variant="header" size={15} numberOfLines={2}>
          {title}
        </Text>
        {isWorkout ? (
          <View style={styles.details}>
            <Detail icon="duration" text={duration} />
            <Detail icon="distance" text={distance} />
          </View>
        ) : (
          <Text variant="smallBody" color={light_text} numberOfLines={1}>
            {line}
          </Text>
        )}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  picture: { width: 70, height: 70, borderRadius: brand.pictureRadius, backgroundColor: brand.colors.tint },
  texts: { flex: 1, gap: 4 },
  details: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 4 },
  detail: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
