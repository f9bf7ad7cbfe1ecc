/*
 * Shows the member's picture and name on a dark ground and, if asked, their weight, age and
 * length. The values come from the store, are turned into texts in the member's own units, and go
 * to Fact, which puts a general text where one is missing.
 */
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { displayName } from '@/features/common/displayName';
import { strings } from '@/i18n/strings';
import { amountText, weightText } from '@/i18n/unitTexts';
import { getMeasurementInLocalUnit } from '@/lib/units';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/user/selectors';
import { Avatar } from '@/ui/images/Avatar';
import { Text } from '@/ui/text/Text';
import { useToday } from '@/ui/useNow';
import { ageOn } from '../profileFacts';

const { white } = brand.colors;

/**
 * Only undefined or null brings the text for unknown, so callers must pass undefined, not an empty
 * text, for what they do not have.
 */
function Fact({ label, value }: { label: string; value?: string }) {
  return (
    <Text color={white}>
      {label}
      <Text variant="h7" color={white}>
        {value ?? strings('home.profile.unknown')}
      </Text>
    </Text>
  );
}

export function ProfileHeader({ showFacts }: { showFacts: boolean }) {
  const user = useAppSelector(selectUser);
  const today = useToday();
  const weight = useAppSelector((state) => state.home.latestWeight);
  // Length is converted by unit_measures before it is written out. A weight or length of 0 counts
  // as unknown, but an age of 0 is shown, since it is already the text '0' when Fact tests it.
  const { length, unit_measures, unit_weight } = user.preferences;
  const name = displayName(user);

  return (
    <View style={styles.header}>
      <Avatar uri={user.image} name={name} size={80} />
      <Text variant="h3" color={white} numberOfLines={1}>
        {name}
      </Text>
      {showFacts ? (
        <View style={styles.facts}>
          <View style={styles.line}>
            <Fact
              label={strings('home.profile.weight_label')}
              value={weight?.value ? weightText(weight.value, unit_weight) : undefined}
            />
            <Fact
              label={strings('home.profile.age_label')}
              value={user.birth_date ? String(ageOn(today, user.birth_date)) : undefined}
            />
          </View>
          <Fact
            label={strings('home.profile.length_label')}
            value={length ? amountText(getMeasurementInLocalUnit(length, unit_measures), unit_measures) : undefined}
          />
        </View>
      ) : null}
    </View>
  );
}

/**
 * With pointerEvents at none the header takes no touches, so a button placed in it would not
 * react.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: 10, padding: 20, pointerEvents: 'none' },
  facts: { alignItems: 'center', gap: 4 },
  line: { flexDirection: 'row', gap: 16 },
});
