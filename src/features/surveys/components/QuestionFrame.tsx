/*
 * Lays out a question as two columns: a track with the numbered badge and the line, and a body
 * with the error, the name, an optional info button and the answer field. Both columns take their
 * colour from the same two facts, whether there is an error and whether the question is answered.
 * The track is hidden from screen readers, so an error is also given as an alert text in the body.
 */
import Info from 'lucide-react-native/icons/info';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SurveyItem } from '@/api/surveys/records';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { withOpacity } from '@/lib/color';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { IconButton } from '@/ui/buttons/IconButton';
import { SpokenText } from '@/ui/text/SpokenText';
import { Text } from '@/ui/text/Text';
import { isAnswered } from '../answers';

interface Props {
  item: SurveyItem;
  /** Shown after the question's own number. */
  total?: number;
  /** Then there is nothing below for the line to lead to. */
  isLast?: boolean;
  /** What is wrong with the answer. */
  errorText?: string;
  /**
   * The control that takes the answer, placed below the name.
   */
  children: ReactNode;
}

const { highlight, error, onPrimary, text } = brand.colors;

/** Room to the next question. */
const BELOW = 32;

/** A question beside its number, which fills once it is answered. The line below that leads on to the next one. */
export function QuestionFrame({ item, total, isLast, errorText, children }: Props) {
  const { name, number, info } = item;
  // Colours the line, and the badge's border as long as the badge is not filled.
  const color = errorText ? error : withOpacity(highlight, 0.5);
  // An error fills the badge whether or not there is an answer. Without one, an unanswered
  // question gives false here, so the badge keeps its outline and dark number. A slider that was
  // never moved therefore stays hollow, though its control already shows the middle.
  const fill = errorText ? error : isAnswered(item) && highlight;
  return (
    <View style={styles.question}>
      <View aria-hidden style={styles.track}>
        <View
          style={[
            styles.badge,
            total ? styles.wide : styles.narrow,
            fill ? { borderColor: fill, backgroundColor: fill } : { borderColor: color },
          ]}
        >
          <Text variant="h8" color={fill ? onPrimary : text.dark}>
            {total ? `${number}/${total}` : number}
          </Text>
        </View>
        <View style={[styles.line, isLast && styles.lastLine, { backgroundColor: color }]} />
      </View>
      <View style={styles.body}>
        {errorText ? (
          <SpokenText role="alert" variant="h7" color={error}>
            {errorText}
          </SpokenText>
        ) : null}
        <View style={styles.heading}>
          <Text role="heading" variant="header" style={styles.name}>
            {name}
          </Text>
          {info ? (
            <IconButton
              icon={Info}
              size={20}
              color={brand.colors.primary}
              label={strings('logging.about', { name })}
              onPress={() =>
                ReactNavigationActions.info_lightbox({
                  data: { header: info.title, text: info.text ?? '', image: info.image },
                })
              }
              style={styles.info}
            />
          ) : null}
        </View>
        {children}
      </View>
    </View>
  );
}

/**
 * The radii are half the heights, 14 of 28 and 17 of 34, which makes the narrow badge a circle and
 * rounds the ends of the wide one. The last line is shortened by the same room that the body keeps
 * below itself, so it ends level with the answer. If one of the two changes, the other has to
 * follow. The negative margin brings the 32 high info button near the middle of the name's first
 * line, which is 23 high.
 */
const styles = StyleSheet.create({
  question: { flexDirection: 'row', gap: 12, paddingHorizontal: 16 },
  track: { alignItems: 'center' },
  badge: { alignItems: 'center', justifyContent: 'center', borderWidth: 1.5 },
  narrow: { width: 28, height: 28, borderRadius: 14 },
  wide: { width: 44, height: 34, borderRadius: 17 },
  line: { flex: 1, width: 1.5 },
  lastLine: { marginBottom: BELOW },
  body: { flex: 1, gap: 12, paddingTop: 4, paddingBottom: BELOW },
  heading: { flexDirection: 'row', alignItems: 'flex-start', gap: 4 },
  name: { flexShrink: 1, lineHeight: 23 },
  info: { width: 32, height: 32, marginTop: -6 },
});
