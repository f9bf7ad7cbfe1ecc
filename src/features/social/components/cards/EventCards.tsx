/*
 * Draws the feed cards for events: a challenge created, joined or completed, a new friendship, and
 * a group joined or created. Each card turns its item's type into an event text, puts it after the
 * author's name with the day, and shows the subject below as something to press. Challenge and
 * group cards have two targets, the author and the subject, while the friend card is one target as
 * a whole. Friends and groups share the same portrait.
 */
import { StyleSheet, View } from 'react-native';
import type { ChallengeItem, FriendItem, GroupItem } from '@/api/social/records';
import { brand } from '@/config/style';
import { displayName, toSocialUser } from '@/features/common/displayName';
import { dateText } from '@/i18n/dates';
import { strings } from '@/i18n/strings';
import { joinTexts } from '@/lib/text';
import { ReactNavigationActions } from '@/navigation/ReactNavigationActions';
import { Touchable } from '@/ui/buttons/Touchable';
import { Avatar } from '@/ui/images/Avatar';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { Text } from '@/ui/text/Text';
import { Author, AuthorLink, CardFrame } from './parts';

/**
 * Day and month only; the year is not shown.
 */
const dayOf = (item: { created_at: string }) => dateText(item.created_at, 'D MMMM');

/**
 * The prefix decides, so create_goal, create_textgoal and create_challenge all give 'created', and
 * join_goal gives 'joined'. Whatever has neither prefix, such as goal_achieved, counts as
 * 'completed', so a new type with another meaning needs a case of its own here.
 */
function challengeEvent(type: ChallengeItem['type']) {
  if (type.startsWith('create_')) return 'created';
  return type.startsWith('join_') ? 'joined' : 'completed';
}

export function FlowChallengeCard({ item }: { item: ChallengeItem }) {
  const { id, title, description, badge } = item.object;
  // The result becomes the last part of the text key: join_challenge reads
  // social.challengedescription.joined. A new outcome of challengeEvent therefore needs a text
  // under that key.
  const event = strings(`social.challengedescription.${challengeEvent(item.type)}`);
  return (
    <CardFrame>
      <AuthorLink user={item.user} event={event} when={dayOf(item)} />
      <Touchable
        label={joinTexts([title, description], '. ')}
        onPress={() => ReactNavigationActions.push('challengeDetails', { challengeId: id })}
        style={[styles.subject, styles.challenge]}
      >
        <RemotePicture uri={badge} fit="contain" style={styles.badge} />
        <View style={styles.texts}>
          <Text variant="h6" numberOfLines={1}>
            {title}
          </Text>
          <Text color={brand.colors.light_text} numberOfLines={4} style={styles.description}>
            {description}
          </Text>
        </View>
      </Touchable>
    </CardFrame>
  );
}

function Portrait({ uri, name }: { uri?: string | null; name: string }) {
  return (
    <View style={[styles.subject, styles.portrait]}>
      <Avatar uri={uri} name={name} size={50} />
      <Text variant="h6" align="center">
        {name}
      </Text>
    </View>
  );
}

/**
 * The whole card is one press target and leads to the new friend, item.object, not to the author.
 * That is why it uses Author and not AuthorLink, which would put a second press target inside the
 * first.
 */
export function FlowFriendCard({ item }: { item: FriendItem }) {
  const { id, image } = item.object;
  const name = displayName(toSocialUser(item.object));
  // Follows the author's name with no space added, both in the label and in Author, so a space
  // between them has to come from the text itself.
  const event = strings('social.became_friends_with');
  return (
    <CardFrame>
      <Touchable
        label={`${displayName(item.user)}${event} ${name}`}
        onPress={() => ReactNavigationActions.push('friend', { userId: id })}
      >
        <Author user={item.user} event={event} when={dayOf(item)} />
        <Portrait uri={image} name={name} />
      </Touchable>
    </CardFrame>
  );
}

/** A member has joined a group, or created one. */
export function FlowGroupCard({ item }: { item: GroupItem }) {
  // Renamed to the field names that the group screen is opened with: title becomes name, and
  // content becomes description.
  const { id, title: name, image, content: description } = item.object;
  // Any type but join_group reads as created.
  const event = strings(item.type === 'join_group' ? 'social.joined_group' : 'social.created_group');
  return (
    <CardFrame>
      <AuthorLink user={item.user} event={event} when={dayOf(item)} />
      <Touchable label={name} onPress={() => ReactNavigationActions.group({ group: { name, id, image, description } })}>
        <Portrait uri={image} name={name} />
      </Touchable>
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  subject: {
    alignItems: 'center',
    marginHorizontal: 14,
    marginBottom: 14,
    borderRadius: 8,
    backgroundColor: brand.colors.page_background,
  },
  challenge: { flexDirection: 'row', gap: 8, padding: 8 },
  portrait: { gap: 8, padding: 14 },
  badge: { width: 100, height: 100 },
  texts: { flex: 1, gap: 4 },
  description: { lineHeight: 20 },
});
