/*
 * Puts together the large card of a logged entry: the head, the description, and the comments and
 * boosts where the kind allows them. `cardFace` turns the entry into texts once, and these serve
 * both the drawing and the spoken label. A press opens the entry, and a long press opens a menu
 * for deleting it.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { NotationRecord, NotationType } from '@/api/diary/records';
import { brand } from '@/config/style';
import { useUnits } from '@/features/common/useUnits';
import { strings } from '@/i18n/strings';
import { joinTexts } from '@/lib/text';
import { openNotation } from '@/navigation/openNotation';
import { deleteNotation } from '@/store/diary/deletes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/user/selectors';
import { Touchable } from '@/ui/buttons/Touchable';
import { Card } from '@/ui/layout/Card';
import { BottomMenu } from '@/ui/sheets/BottomMenu';
import { Text } from '@/ui/text/Text';
import { cardFace } from '../../cardFace';
import { CardHero } from './CardHero';
import { CommentsAndBoostsView } from './CommentsAndBoostsView';

/**
 * Entries of these kinds get no comments or boosts on their card. A new kind gets them unless it
 * is added here.
 */
const PRIVATE_KINDS: readonly NotationType[] = ['weight', 'task', 'steps', 'test', 'measure', 'feeling'];

/** The large card of a logged entry. `index` is its position among all that is performed. */
export function WorkoutCard({ activity, index }: { activity: NotationRecord; index: number }) {
  const { type, data } = activity;
  const dispatch = useAppDispatch();
  const showScore = useAppSelector((state) => selectUser(state).show_crewlift_score);
  const [menuOpen, setMenuOpen] = useState(false);
  const face = cardFace(activity, useUnits(), showScore);
  // The label covers all that the card's touchable part shows, with each figure read as its title
  // and then its value. If nothing is left after joining, a general label is used.
  const spoken = [
    face.title,
    face.subtitle,
    ...face.figures.map(({ title, value }) => `${title} ${value}`),
    face.description,
  ];

  // Reactions also need an id to be sent to, so an entry without one gets none. A task's
  // description goes without the "own comment" heading. Deleting starts as soon as the menu item
  // is chosen, with no further question here.
  return (
    <Card padded={false}>
      <Touchable
        label={joinTexts(spoken) || strings('home.button_image')}
        onPress={() => openNotation(activity)}
        onLongPress={() => setMenuOpen(true)}
        pressedOpacity={0.85}
      >
        <CardHero entry={activity} face={face} />
        {face.description ? (
          <Text numberOfLines={3} style={styles.description}>
            {type === 'task' ? null : <Text variant="h7">{strings('home.own_comment')}</Text>}
            {face.description}
          </Text>
        ) : null}
      </Touchable>
      {data.id && !PRIVATE_KINDS.includes(type) ? (
        <CommentsAndBoostsView id={data.id} entry={activity} index={index} />
      ) : null}
      <BottomMenu
        menu={[
          { title: strings('delete'), color: brand.colors.error, action: () => dispatch(deleteNotation(type, data)) },
        ]}
        display={menuOpen}
        onCloseCB={() => setMenuOpen(false)}
      />
    </Card>
  );
}

const styles = StyleSheet.create({ description: { margin: 14, lineHeight: 20 } });
