import dayjs from 'dayjs';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { heroImageUrl } from '@/api/diary/iconAddresses';
import type { NotationData, NotationRecord } from '@/api/diary/records';
import { FENDRA } from '@/config/brands';
import { isWL } from '@/config/isWL';
import { style as brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { daysBetween, today } from '@/lib/days';
import { capitalize } from '@/lib/text';
import { openNotation } from '@/navigation/openNotation';
import { Touchable } from '@/ui/buttons/Touchable';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';

const NEAR_DAYS = ['yesterday', 'today', 'tomorrow'] as const;

const pictureOf = ({ image, header_url, icon_id }: NotationData) =>
  image?.large_url || header_url || (icon_id === undefined ? undefined : heroImageUrl(icon_id));

/** An entry as a picture with its title and day. The list gives it its size. */
export function PlannedCard({ activity, style }: { activity: NotationRecord; style?: StyleProp<ViewStyle> }) {
  const data: NotationData & { activity?: string } = activity.data;
  const title = data.title || data.activity;
  const program = data.coachinfo?.product;
  const nearDay = NEAR_DAYS[daysBetween(today(), data.date) + 1];
  const when = nearDay ? strings(nearDay) : capitalize(dayjs(data.date).format('ddd D MMM'));
  const performed = data.status === 'performed';

  return (
    <Touchable
      label={[title, program, when].filter(Boolean).join(', ')}
      pressedOpacity={0.8}
      onPress={() => openNotation(activity)}
      style={[styles.card, style]}
    >
      <RemotePicture uri={pictureOf(data)} style={styles.layer} />
      <View style={[styles.layer, styles.shade]} />
      {performed ? (
        <View style={[styles.corner, styles.ring]}>
          <Picture name="checkmark" size={14} color={colors.green} />
        </View>
      ) : null}
      {nearDay && !performed ? (
        <View style={[styles.corner, styles.badge]}>
          <Text variant="h9" style={styles.capitals}>
            {when}
          </Text>
        </View>
      ) : null}
      <Text variant="header" color={colors.white} numberOfLines={2}>
        {title}
      </Text>
      {[program, !nearDay && when].map((line) =>
        line ? (
          <Text key={line} variant="tabText" color={colors.white} numberOfLines={1}>
            {line}
          </Text>
        ) : null,
      )}
    </Touchable>
  );
}

const { colors } = brand;
const square = isWL(FENDRA);
const borderRadius = square ? 0 : brand.radius;

const styles = StyleSheet.create({
  card: {
    ...(square ? null : brand.styles.shadow),
    justifyContent: 'flex-end',
    gap: 2,
    padding: 12,
    borderRadius,
    backgroundColor: colors.primary,
  },
  layer: { ...StyleSheet.absoluteFill, borderRadius },
  shade: { backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  corner: { position: 'absolute', top: 10, right: 10, borderRadius: square ? 2 : 13, backgroundColor: colors.white },
  ring: {
    width: 26,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: colors.green,
  },
  badge: { paddingHorizontal: 8, paddingVertical: 4 },
  capitals: { letterSpacing: 0.5, textTransform: 'uppercase' },
});
