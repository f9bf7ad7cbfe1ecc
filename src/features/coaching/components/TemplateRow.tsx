/*
 * Shows one template of a program as a card that opens it when pressed. A workout gets its
 * duration and distance with icons, the distance in the unit the member prefers. Any other type
 * gets a single line of text, which ThumbnailCard cuts to fit.
 */
import { StyleSheet, View } from 'react-native';
import type { ProgramTemplate } from '@/api/coaching/records';
import { brand, type ImageName } from '@/config/style';
import { joinTexts } from '@/lib/text';
import { useAppSelector } from '@/store/hooks';
import { selectPreferences } from '@/store/user/selectors';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { durationText, lengthText, openTemplate, templateTitle } from '../templateFacts';
import { ThumbnailCard } from './ThumbnailCard';

const { light_text } = brand.colors;

function Detail({ icon, text }: { icon: ImageName; text: string }) {
  // Without a text the icon goes too, so a workout with no distance shows only its duration and no
  // gap is left.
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
  // Other types get empty texts here, as the card's label is joined from both values whatever the
  // type.
  const [duration, distance] = isWorkout ? [durationText(template), lengthText(template, unit)] : ['', ''];
  // An image is explained by its description, the rest by the coach's instruction. A workout has
  // this value as well but does not show it.
  const line = type === 'image' ? template.description : template.coach_instruction;
  return (
    <ThumbnailCard
      label={joinTexts([title, duration, distance])}
      title={title}
      picture={template.header_url}
      onPress={() => openTemplate(item)}
    >
      {isWorkout ? (
        <View style={styles.details}>
          <Detail icon="duration" text={duration} />
          <Detail icon="distance" text={distance} />
        </View>
      ) : (
        line
      )}
    </ThumbnailCard>
  );
}

const styles = StyleSheet.create({
  details: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 4 },
  detail: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
