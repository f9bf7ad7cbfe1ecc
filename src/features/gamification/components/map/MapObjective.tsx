/*
 * Shows one objective with its progress and, where there is a tab for it, a button that jumps
 * there. Small amounts appear as a line of flames and larger ones as two numbers. It keeps no
 * state: whether it is done follows from the two counts at each render.
 */
import { StyleSheet, View } from 'react-native';
import type { CurrentMissionRecord } from '@/api/gamification/records';
import { config } from '@/config/config';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { numberText } from '@/i18n/unitTexts';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { Touchable } from '@/ui/buttons/Touchable';
import { Picture } from '@/ui/Picture';
import { ScalingText } from '@/ui/text/ScalingText';
import { Text } from '@/ui/text/Text';

/** More than these are written as a number. */
const MOST_FLAMES = 10;

/** An objective of the current mission, and the way to the tab where it can be done. */
export function MapObjective({ objective }: { objective: CurrentMissionRecord['objectives'][number] }) {
  const { title, amount, completed, cta } = objective;
  // A count beyond the amount is done as well. The button then stays in place but is disabled and
  // reads as done.
  const isDone = completed >= amount;
  // Without a tab of this key there is nowhere to go, and the row has no button.
  const tab = config.tabs.find(({ key }) => key === cta);
  const text = strings(isDone ? 'done' : 'go');
  // An amount of 10 still gets flames and 11 gets numbers. With 2 of 5, the flames at index 0 and
  // 1 burn and three do not; a count above the amount lights them all and adds none. The flames
  // are one image to a screen reader, with 2/5 as its label.
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text variant="h7" color={brand.colors.white}>
          {title}
        </Text>
        {amount > MOST_FLAMES ? (
          <Text color={brand.colors.white}>{`${numberText(completed)}/${numberText(amount)}`}</Text>
        ) : (
          <View accessible role="img" aria-label={`${completed}/${amount}`} style={styles.flames}>
            {Array.from({ length: amount }, (_, index) => (
              <Picture key={index} name={index < completed ? 'small_fire' : 'small_fire_inactive'} size={18} />
            ))}
          </View>
        )}
      </View>
      {tab ? (
        <Touchable
          label={`${text}: ${title}`}
          disabled={isDone}
          onPress={() => ReactNavigationActions.jump(tab.key)}
          style={styles.button}
        >
          <Picture name={isDone ? 'mission_inactive_button' : 'mission_glow_button'} fill />
          <ScalingText variant="button" color={brand.colors.white}>
            {text}
          </ScalingText>
        </Touchable>
      ) : null}
    </View>
  );
}

/**
 * The texts take the width that the button of fixed size leaves, so a long title wraps instead of
 * pushing it out.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 10,
    borderRadius: 10,
    backgroundColor: 'rgba(255, 255, 255, 0.1)',
  },
  texts: { flex: 1, gap: 4 },
  flames: { flexDirection: 'row', gap: 4 },
  button: { width: 88, height: 44, alignItems: 'center', justifyContent: 'center' },
});
