/*
 * Turns a list of point entries into a podium for the first three and plain rows for the places
 * after them. The order of the array is taken as the ranking: nothing here sorts. Podium and rows
 * share the same helpers for level, points and the way to the friend's page, so both show and open
 * the same things. An empty list hands over to SectionState with the remaining props.
 */
import { StyleSheet, View } from 'react-native';
import type { XpToplistEntry } from '@/api/social/records';
import type { ImageName } from '@/config/style';
import { displayName } from '@/features/common/displayName';
import { strings } from '@/i18n/strings';
import { amountText, countText } from '@/i18n/unitTexts';
import { joinTexts } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { Touchable } from '@/ui/buttons/Touchable';
import { Avatar } from '@/ui/images/Avatar';
import { Card } from '@/ui/layout/Card';
import { ListRow } from '@/ui/lists/ListRow';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/text/Text';
import { SectionState, type SectionStates } from '../SectionState';

const levelOf = ({ value }: XpToplistEntry) => joinTexts([strings('zezo.level'), amountText(value.level)], ' ');
const pointsOf = ({ value }: XpToplistEntry) => countText('gamification.x_points', value.xp);
const open = ({ user_id }: XpToplistEntry) => ReactNavigationActions.friend({ userId: user_id });

interface Place {
  /** From 0. */
  rank: number;
  size: number;
  mark: ImageName;
  /**
   * Share of the row's width: 3, 4 and 3 give the middle place four tenths of it.
   */
  flex: number;
  /**
   * Space above, which with the avatar's size sets where the picture ends: 40 + 70 and 60 + 50
   * both make 110, while 0 + 90 leaves the first one 20 higher.
   */
  top: number;
}

/** As they stand on the podium, from the left. */
const podium: Place[] = [
  { rank: 1, size: 70, mark: 'second_place_indicator', flex: 3, top: 40 },
  { rank: 0, size: 90, mark: 'first_place_indicator', flex: 4, top: 0 },
  { rank: 2, size: 50, mark: 'third_place_indicator', flex: 3, top: 60 },
];

function PodiumPlace({ entry, size, mark, flex, top }: Place & { entry: XpToplistEntry }) {
  const name = displayName(entry);
  return (
    <Touchable
      label={joinTexts([name, levelOf(entry), pointsOf(entry)])}
      onPress={() => open(entry)}
      style={[styles.place, { flex, marginTop: top }]}
    >
      <Avatar uri={entry.image} name={name} size={size} />
      <Picture name={mark} size={28} style={styles.mark} />
      <Text variant="h7" align="center" numberOfLines={2}>
        {name}
      </Text>
      <Text variant="smallBody" align="center">
        {levelOf(entry)}
      </Text>
      <Text variant="smallBody" align="center">
        {pointsOf(entry)}
      </Text>
    </Touchable>
  );
}

interface Props extends SectionStates {
  /**
   * Must come best first. Position 0 takes the middle of the podium, positions 3 to 8 become the
   * rows #4 to #9, and later ones are not shown.
   */
  entries: readonly XpToplistEntry[];
}

/** The first nine of the member's friends, by their points. */
export function FriendsToplist({ entries, ...states }: Props) {
  if (entries.length === 0) return <SectionState {...states} />;
  return (
    <Card padded={false} style={styles.card}>
      <View style={styles.podium}>
        {podium.map((place) => {
          // With fewer than three entries a rank stays vacant and draws nothing. The widths are
          // shares, so the others spread out: a lone first entry takes the whole row.
          const entry = entries[place.rank];
          return entry ? <PodiumPlace key={place.rank} entry={entry} {...place} /> : null;
        })}
      </View>
      {entries.slice(3, 9).map((entry, index) => (
        <ListRow
          key={entry.user_id}
          title={displayName(entry)}
          subtitle={joinTexts([levelOf(entry), pointsOf(entry)])}
          left={
            <View style={styles.rank}>
              <Text variant="h7">{`#${index + 4}`}</Text>
              <Avatar uri={entry.image} name={displayName(entry)} size={32} />
            </View>
          }
          onPress={() => open(entry)}
        />
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 16, paddingVertical: 16 },
  podium: { flexDirection: 'row', paddingHorizontal: 8, paddingBottom: 8 },
  place: { alignItems: 'center', gap: 2, paddingHorizontal: 4 },
  mark: { marginTop: -16, marginBottom: 2 },
  rank: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
