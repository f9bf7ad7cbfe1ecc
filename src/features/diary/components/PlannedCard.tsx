import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { NotationRecord } from '@/api/diary/records';
import { entryPictureUrl } from '@/api/logging/iconAddresses';
import { brand } from '@/config/style';
import { dateText } from '@/i18n/dates';
import { shownName } from '@/i18n/shownName';
import { strings } from '@/i18n/strings';
import { daysBetween } from '@/lib/days';
import { joinTexts } from '@/lib/text';
import { openNotation } from '@/navigation/openNotation';
import { Touchable } from '@/ui/buttons/Touchable';
import { PictureBadge } from '@/ui/images/PictureBadge';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { growthBeside, picturePlace, ShadedTexts } from '@/ui/images/ShadedTexts';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { useToday } from '@/ui/useNow';
import { programOf } from '../entryTitle';

const NEAR_DAYS = ['yesterday', 'today', 'tomorrow'] as const;
const { white, green } = brand.colors;

interface Props {
  activity: NotationRecord;
  /** With the picture beside the texts, and as wide as the page if it has no `width`. */
  isWide?: boolean;
  width?: number;
  style?: StyleProp<ViewStyle>;
}

/** A picture card of a planned entry. The list that shows it gives it its size. */
export function PlannedCard({ activity, isWide, width, style }: Props) {
  const { data } = activity;
  const title = shownName(data.title || ('activity' in data ? data.activity : ''));
  const program = programOf(data);
  const nearDay = NEAR_DAYS[daysBetween(useToday(), data.date) + 1];
  const when = nearDay ? strings(nearDay) : dateText(data.date, 'ddd D MMM');
  // A longer word, or a lower card, would hide the face of whoever is in the picture.
  const badge = nearDay === 'today' && !isWide ? nearDay : undefined;
  const performed = data.status === 'performed';
  const picture = data.image?.large_url || entryPictureUrl({ header_url: data.header_url, icon_id: data.icon_id });

  return (
    <Touchable
      label={joinTexts([title, program, when, performed && strings('notations.completed')])}
      onPress={() => openNotation(activity)}
      pressedOpacity={0.8}
      style={[styles.card, { width }, style]}
    >
      <RemotePicture uri={picture} style={isWide ? picturePlace.besideTexts : picturePlace.aboveTexts} />
      <ShadedTexts beside={isWide} style={[styles.texts, isWide && width ? styles.lowTexts : undefined]}>
        <Text
          variant="h5"
          onPicture
          numberOfLines={2}
          maxFontSizeMultiplier={isWide ? growthBeside(title, 'h5', 12, width) : undefined}
        >
          {title}
        </Text>
        {program || badge ? (
          // Empty where there is no program, so that the pictures of neighbours end in one line.
          <Text variant="tabText" onPicture numberOfLines={1}>
            {program || ' '}
          </Text>
        ) : null}
        {badge ? null : (
          <Text variant="tabText" onPicture>
            {when}
          </Text>
        )}
      </ShadedTexts>
      {performed ? (
        <View style={[styles.corner, styles.ring]}>
          <Picture name="checkmark" size={15} color={green} />
        </View>
      ) : null}
      {badge && !performed ? <PictureBadge text={when.toUpperCase()} style={styles.corner} /> : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { ...brand.styles.pictureCard, justifyContent: 'flex-end', overflow: 'hidden' },
  texts: { gap: 2, padding: 12 },
  // Room for a title of two lines.
  lowTexts: { gap: 0, paddingTop: 0, paddingBottom: 10 },
  corner: { position: 'absolute', top: 10, right: 10 },
  ring: {
    width: 26,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: green,
    borderRadius: brand.pillRadius,
    backgroundColor: white,
  },
});
