/*
 * Draws one hub entry as a row: a picture, a title, and below it up to two muted lines for the
 * details and the coach. The pressable part is HubEntry, which receives the shared entry props
 * unchanged, while `right` is placed next to it in the same card. A control put there therefore
 * has its own press, apart from that of the row.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { spacedDash } from '@/i18n/dates';
import { formatDuration } from '@/i18n/times';
import { joinTexts } from '@/lib/text';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Card } from '@/ui/layout/Card';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { type EntryProps, HubEntry } from './HubEntry';

interface Props extends EntryProps {
  /**
   * Joined to the duration on the details line, with a spaced dash as the separator.
   */
  typeString?: string;
  coachName?: string;
  /** A control of its own at the row's end. */
  right?: ReactNode;
}

export function ListItemWithImage({ typeString, coachName, right, ...entry }: Props) {
  // Used twice: as the first part of the details, and to decide on the clock. A row with a type
  // but no duration text thus shows its details without the clock.
  const length = formatDuration(entry.time);
  // Also decides the room for the title, which gets one line when details or a coach follow and
  // two when it stands alone, so that rows stay about equally high.
  const details = joinTexts([length, typeString], spacedDash());
  return (
    <Card padded={false} style={styles.card}>
      <HubEntry {...entry} style={styles.row}>
        <RemotePicture uri={entry.image} style={styles.picture}>
          <Picture name="workouts" color={brand.colors.muted_primary} />
        </RemotePicture>
        <View style={styles.texts}>
          <Text variant="h6" numberOfLines={details || coachName ? 1 : 2}>
            {entry.title}
          </Text>
          {details ? (
            <View style={styles.details}>
              {length ? <Picture name="tiny_clock" size={14} color={brand.colors.light_text} /> : null}
              <Text variant="group" color={brand.colors.light_text} numberOfLines={1} style={styles.texts}>
                {details}
              </Text>
            </View>
          ) : null}
          {coachName ? (
            <Text variant="group" color={brand.colors.light_text} numberOfLines={1}>
              {coachName}
            </Text>
          ) : null}
        </View>
      </HubEntry>
      {right}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', margin: 5 },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 10 },
  picture: { width: 80, height: 60, borderRadius: brand.pictureRadius, backgroundColor: brand.colors.tint },
  texts: { flex: 1, gap: 4 },
  details: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
