/*
 * Builds the menu rows of one calendar card from its kind, the looks of its variant and the
 * entry's status. A note gets a single delete row; other cards get a row that adds to the
 * calendar, then skip for a planned entry or delete for the rest. Rows that remove something hand
 * their removal to one sender, which dispatches it and then settles whether to refresh.
 */
import type { NotationRecord } from '@/api/diary/records';
import { brand } from '@/config/style';
import { nounInSentence } from '@/i18n/nouns';
import { findString, strings } from '@/i18n/strings';
import { useAppDispatch } from '@/store/hooks';
import type { MenuItem } from '@/ui/sheets/BottomMenu';
import { addNotationToCalendar } from '../../addNotationToCalendar';
import { cardData } from '../../entries';
import { deleteActivity, deleteNote, type Removal, skipPlannedNotation } from '../../removal';
import { type CardVariant, cardLooks } from './cardLooks';

type Card = 'image' | 'summary' | 'note';

/** The rows of a card's menu. None asks before it acts. `doRefresh` runs once a request has ended, also in failure. */
export function useCardMenu(
  card: Card,
  variant: CardVariant,
  entry: NotationRecord,
  doRefresh?: () => void,
): MenuItem[] {
  const dispatch = useAppDispatch();
  const { loudMenu, skipKey, skipsOwnPlans } = cardLooks[variant];

  const send = async (removal?: Removal) => {
    if (!removal) return;
    await dispatch(removal.request);
    // A scheduled removal from a summary card is the one case that ends without a refresh.
    if (card !== 'summary' || !removal.scheduled) doRefresh?.();
  };
  const skip = () => {
    const removal = skipPlannedNotation(entry);
    // An unscheduled removal goes out only where the variant sets `skipsOwnPlans`.
    if (removal?.scheduled || skipsOwnPlans) void send(removal);
  };

  const color = loudMenu ? brand.colors.error : undefined;
  if (card === 'note') return [{ title: strings('delete'), color, action: () => send(deleteNote(entry)) }];

  // Without a text for the entry's type, the row falls back to the plain delete title.
  const kind = card === 'image' && loudMenu ? findString(`home.product_type.${entry.type}`) : undefined;
  const deleteTitle = kind
    ? strings('trainingCalendar.delete_kind', { kind: nounInSentence(kind) })
    : strings('delete');
  return [
    { title: strings('home.add_to_calendar'), action: () => addNotationToCalendar(cardData(entry)) },
    entry.data.status === 'planned'
      ? { title: strings(skipKey), color: loudMenu ? brand.colors.primary : undefined, action: skip }
      : { title: deleteTitle, color, action: () => send(deleteActivity(entry)) },
  ];
}
