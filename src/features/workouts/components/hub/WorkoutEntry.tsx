/*
 * Turns a hub entry into the props of a row or a card and wires its presses to navigation and to
 * the template actions. A press opens the workout's page, and a long press brings back a choice
 * that is mapped to copying, editing or deleting. Both looks share one props object, and only the
 * row adds the type and, in the FENDRA edition, a share button.
 */
import { StyleSheet } from 'react-native';
import { FENDRA } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { brand } from '@/config/style';
import { shownName } from '@/i18n/shownName';
import { strings } from '@/i18n/strings';
import type { OnEdited } from '@/navigation/params/logging';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { useAppDispatch } from '@/store/hooks';
import { getTypeString } from '@/store/workouts/hub/helpers';
import { IconButton } from '@/ui/buttons/IconButton';
import type { Entry } from '../../hubLists';
import { copyTemplate, deleteHubWorkout, editTemplate } from '../../templateActions';
import { HubCard } from './HubCard';
import type { EntryChoice } from './HubEntry';
import { ListItemWithImage } from './ListItemWithImage';

export interface WorkoutHandlers {
  onEdited: OnEdited;
  onShare: (entry: Entry) => void;
}

/** A template or a bought workout, as a row or as a card. */
export function WorkoutEntry({
  entry,
  isList,
  onEdited,
  onShare,
}: WorkoutHandlers & { entry: Entry; isList: boolean }) {
  const dispatch = useAppDispatch();
  const { template_id: templateId, name, image, showCopy } = entry;
  // An order id marks a bought workout. Entries without one count as the user's own, which makes
  // them editable and shows their share button at full strength.
  const isOwn = !entry.order_id;
  const title = shownName(name);

  const onPress = () =>
    ReactNavigationActions.workout({
      templateId,
      headerImage: image,
      workoutName: name,
      showCopy,
      onEditedCallback: isList ? onEdited : undefined,
    });
  // Whatever is neither 'copy' nor 'edit' ends in the deletion, so a new value of EntryChoice
  // needs a branch of its own before the last else.
  const onLongPress = (choice: EntryChoice) => {
    if (choice === 'copy') void dispatch(copyTemplate(templateId));
    else if (choice === 'edit') void dispatch(editTemplate(templateId, onEdited));
    else void dispatch(deleteHubWorkout(entry));
  };
  const props = { title, image, time: entry.seconds, showCopy, isEditable: isOwn, onPress, onLongPress };
  if (!isList) return <HubCard {...props} />;

  // For a bought workout the button is only dimmed, to an opacity of 0.4, and not disabled. Its
  // press still calls onShare, so the handler has to expect entries that have an order id.
  const share = isWL(FENDRA) ? (
    <IconButton
      icon="share"
      size={20}
      color={brand.colors.linkText}
      label={`${strings('social.share')}: ${title}`}
      onPress={() => onShare(entry)}
      style={!isOwn && styles.unavailable}
    />
  ) : null;
  return <ListItemWithImage {...props} typeString={getTypeString(entry.type)} right={share} />;
}

const styles = StyleSheet.create({ unavailable: { opacity: 0.4 } });
