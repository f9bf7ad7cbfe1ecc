import type { ReactNode } from 'react';
import type { StreamItemRecord } from '@/api/social/records';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/user/selectors';
import { Text } from '@/ui/text/Text';
import { FlowChallengeCard, FlowFriendCard, FlowGroupCard } from './EventCards';
import { FlowPostCard } from './FlowPostCard';
import { FlowWorkoutCard } from './FlowWorkoutCard';
import { cardPlace, type FeedOperations } from './parts';

type ItemType = StreamItemRecord['type'];

interface Props {
  item: StreamItemRecord;
  operations: FeedOperations;
  /** Leaves out the points of a company challenge, even for a member who takes part in one. */
  hideScore?: boolean;
}

const cards = {
  workout: FlowWorkoutCard,
  image: FlowPostCard,
  image_notation: FlowPostCard,
  group_post: FlowPostCard,
  create_goal: FlowChallengeCard,
  create_textgoal: FlowChallengeCard,
  create_challenge: FlowChallengeCard,
  join_goal: FlowChallengeCard,
  join_textgoal: FlowChallengeCard,
  join_challenge: FlowChallengeCard,
  goal_achieved: FlowChallengeCard,
  textgoal_achieved: FlowChallengeCard,
  friend: FlowFriendCard,
  join_group: FlowGroupCard,
  create_group: FlowGroupCard,
} satisfies Record<ItemType, unknown>;

export const hasCard = ({ type }: StreamItemRecord): boolean => Object.hasOwn(cards, type);

export const keyOfItem = ({ id }: StreamItemRecord): string => String(id);

/** The card for an item's type. A type that the app does not know is only named. */
export function FeedCard({ item, operations, hideScore }: Props) {
  const showScore = useAppSelector((state) => !hideScore && selectUser(state).show_crewlift_score);
  const distanceUnit = useAppSelector((state) => selectUser(state).preferences.unit_distance);
  if (!hasCard(item)) return <Text style={cardPlace}>{` ${item.type}`}</Text>;
  // The table pairs each type with the card for it, which the compiler cannot follow.
  const Card = cards[item.type] as (props: Props & { showScore?: boolean; distanceUnit?: string }) => ReactNode;
  return <Card item={item} operations={operations} showScore={showScore} distanceUnit={distanceUnit} />;
}
